/*
 * Describes each announced operation of the player service and sends its calls through CallProxy.
 * Each Operation holds the name, the parameter names and the marks that tell listeners what to do.
 * Call tells the notifier, runs the real service, then tells the notifier again with the result.
 * If the service throws, as it does without a profile, the second notice is not sent.
 */
#include "core/profile/PlayerServiceProxy.h"

#include "core/proxies/MarksOfCalls.h"

namespace core::profile {
namespace {

using engine::describe::Operation;
using namespace proxies::marks;

const Operation StorePlayerMethod{"StorePlayer"};
const Operation GetPlayerMethod{"GetPlayer"};
// The call returns nothing, so the value the Publisher mark points at is absent: the event tells
// that the name changed, not what it is.
const Operation SetPlayerNameMethod{
    "SetPlayerName",
    {"name"},
    {{.For = UpdateUsername}, {.Of = Operation::Result, .For = Publisher, .Key = "updatePlayerName"}}};
// Parameter names follow the order of the C++ parameters, which is also the order of the message's
// Args.
const Operation AddCoinsMethod{"AddCoins", {"addCoins", "itemType", "itemId"}};
const Operation SetCoinsMethod{"SetCoins", {"coins"}, {{.For = SetUserProperty, .Key = "Coins"}}};
// The mark keeps the result, which is the new total: adding 10 to 40 reports 50.
const Operation AddExperienceMethod{"AddExperience",
                                    {"addExperience", "itemType", "itemId"},
                                    {{.For = SetUserProperty, .Key = "Experience"}}};
const Operation AddCoinsAndExperienceMethod{"AddCoinsAndExperience",
                                            {"addCoins", "addExperience", "itemType", "itemId"}};
const Operation SetBestScoreMethod{"SetBestScore", {"value"}};
const Operation IncrementBattleCountMethod{"IncrementBattleCount"};
const Operation IncrementStartAppCountMethod{"IncrementStartAppCount"};
const Operation IncrementGasolinePurchaseDisplayedMethod{"IncrementGasolinePurchaseDisplayed"};
const Operation ResetGasolineHintDisplayedMethod{"ResetGasolineHintDisplayed"};

}  // namespace

void PlayerServiceProxy::StorePlayer() {
  Call(StorePlayerMethod, &IPlayerService::StorePlayer);
}
// Announced as well, though it reads. The caller gets the service's own profile, and what it
// writes there directly is not announced.
std::shared_ptr<PlayerVo> PlayerServiceProxy::GetPlayer() {
  return Call(GetPlayerMethod, &IPlayerService::GetPlayer);
}
void PlayerServiceProxy::SetPlayerName(const std::string& name) {
  Call(SetPlayerNameMethod, &IPlayerService::SetPlayerName, name);
}
int PlayerServiceProxy::AddCoins(int addCoins, EResourceItemType itemType, EResourceItemId itemId) {
  return Call(AddCoinsMethod, &IPlayerService::AddCoins, addCoins, itemType, itemId);
}
int PlayerServiceProxy::SetCoins(int coins) {
  return Call(SetCoinsMethod, &IPlayerService::SetCoins, coins);
}
int PlayerServiceProxy::AddExperience(int addExperience, EResourceItemType itemType, EResourceItemId itemId) {
  return Call(AddExperienceMethod, &IPlayerService::AddExperience, addExperience, itemType, itemId);
}
// Watchers see this one call. The service adds both amounts by calling itself, past the proxy, so
// AddExperience and its mark don't come into play.
void PlayerServiceProxy::AddCoinsAndExperience(int addCoins, int addExperience, EResourceItemType itemType,
                                               EResourceItemId itemId) {
  Call(AddCoinsAndExperienceMethod, &IPlayerService::AddCoinsAndExperience, addCoins, addExperience, itemType,
       itemId);
}
void PlayerServiceProxy::SetBestScore(int value) {
  Call(SetBestScoreMethod, &IPlayerService::SetBestScore, value);
}
// The message has neither arguments nor a result, so watchers learn that the count rose but not
// its new value.
void PlayerServiceProxy::IncrementBattleCount() {
  Call(IncrementBattleCountMethod, &IPlayerService::IncrementBattleCount);
}
void PlayerServiceProxy::IncrementStartAppCount() {
  Call(IncrementStartAppCountMethod, &IPlayerService::IncrementStartAppCount);
}
void PlayerServiceProxy::IncrementGasolinePurchaseDisplayed() {
  Call(IncrementGasolinePurchaseDisplayedMethod, &IPlayerService::IncrementGasolinePurchaseDisplayed);
}
void PlayerServiceProxy::ResetGasolineHintDisplayed() {
  Call(ResetGasolineHintDisplayedMethod, &IPlayerService::ResetGasolineHintDisplayed);
}

}  // namespace core::profile
