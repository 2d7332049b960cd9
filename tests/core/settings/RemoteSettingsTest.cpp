/*
 * Hands JSON from servers held in memory to RemoteSettingsService and follows it along two paths.
 * The Create functions build a new object from the text under their key and return nullptr when
 * there is no such text or it makes no sense. ApplyPatch instead changes a database already in
 * use, and leaves it as it was when the patch is refused. The log is watched as well, since it is
 * where a rejected text is explained.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/settings/BalloonSettingBase.h"
#include "core/settings/ChestsBase.h"
#include "core/settings/GameSettingsBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/ReceiptsBase.h"
#include "core/settings/RemoteFactories.h"
#include "core/settings/RemoteSettingsVo.h"

namespace core::settings {
namespace {

using testing::ElementsAre;
using testing::StartsWith;

// Knows one key and answers nullopt to the others, so a service with several servers has to ask on
// until one has the key. The service is given pointers, hence a server must live as long as the
// service is used. Json can be changed between two questions.
struct Server : IRemoteConfig {
  Server(std::string key, std::string json) : Key(std::move(key)), Json(std::move(json)) {}
  std::optional<std::string> GetJson(std::string_view key) const override {
    return key == Key ? std::optional(Json) : std::nullopt;
  }
  std::string Key, Json;
};

TEST(RemoteSettings, AreReadAsServersHaveThem) {
  Server colors("avatarColors", R"({"_colors":["#FF0000FF"]})");
  // The additional _new does not keep the other members from being read.
  Server levels("popularLevels", R"({"_basicSpeed":2,"_popularLevels":[{"Level":3}],"_new":1})");
  Server rewards("spinnerRewards", R"({"_allRewards":[{"RewardType":0,"Amount":5}]})");
  Server match("playerGameRewards", R"({"CoinsPerElimination":1.5})");
  const RemoteSettingsService remote({&colors, &levels, &rewards, &match});
  EXPECT_EQ(CreatePopularLevels(remote)->Data.PopularLevels.at(0).Level, 3);
  EXPECT_EQ(CreateSpinnerRewards(remote)->AllRewards().at(0).Amount, 5);
  EXPECT_EQ(CreatePlayerGameRewardVo(remote)->CoinsPerElimination(), 1.5f);
  EXPECT_EQ(CreateColorsBase(remote)->Colors().size(), 1u);
  // None of the four servers has a text for this one, so there is no object.
  EXPECT_EQ(CreatePlayerXpProgressionVo(remote), nullptr);
}

TEST(RemoteSettings, OfAMatchAreToldInOneLine) {
  // The threshold is written as minutes and seconds, 30:00, but the round time as plain seconds.
  // The two empty members at the end leave no trace in the text.
  const RemoteSettingsVo match{3, 2, engine::TimeSpan::FromMinutes(30), 90, {}, {}};
  EXPECT_EQ(match.ToText(), "MinionsCount: 3, AiCount: 2, FreeSpinThreshold: 30:00, RoundTimeSec: 90");
}

TEST(RemoteSettings, WhatMakesNoSenseCountsAsNotSet) {
  // Tells whether a Create function made an object from the text. The server is a local that
  // outlives the service built in the return statement.
  const auto reads = [](auto create, const char* key, const char* json) {
    Server server(key, json);
    return create(RemoteSettingsService({&server})) != nullptr;
  };
  const auto levels = [&](const char* json) {
    return reads([](const auto& remote) { return CreatePlayerXpProgressionVo(remote); },
                 "playerXpProgression", json);
  };
  EXPECT_TRUE(levels(R"({"playerXpProgressions":[{"PlayerLevel":1,"XpToNextLevel":9}]})"));
  // Both entries can be read, but level 2 asks for no more than level 1, and that is enough to
  // refuse the whole list.
  EXPECT_FALSE(levels(
      R"({"playerXpProgressions":[{"PlayerLevel":1,"XpToNextLevel":9},{"PlayerLevel":2,"XpToNextLevel":9}]})"));
  // A wrong type, a missing list and a text that is no JSON end alike in nullptr; no exception
  // reaches the caller.
  EXPECT_FALSE(levels(R"({"playerXpProgressions":"many"})"));
  EXPECT_FALSE(levels("{}"));
  EXPECT_FALSE(levels("<html>"));
  const auto rewards = [&](const char* json) {
    return reads([](const auto& remote) { return CreateSpinnerRewards(remote); }, "spinnerRewards", json);
  };
  EXPECT_FALSE(rewards(R"({"_allRewards":[]})"));
  EXPECT_FALSE(rewards(R"({"_allRewards":[{"RewardType":0,"Amount":-5}]})"));
  EXPECT_TRUE(rewards(R"({"_allRewards":[{"RewardType":1,"Amount":5}]})"));
  // RewardType 1 was accepted on its own just above. Together with an entry of type 2 it is lost
  // too, since a list is taken whole or not at all.
  EXPECT_FALSE(rewards(R"({"_allRewards":[{"RewardType":1,"Amount":5},{"RewardType":2,"Amount":5}]})"))
      << "the wheel cannot give gasoline";
}

TEST(RemoteSettings, AreLoggedWithWhatIsWrong) {
  std::vector<std::string> heard;
  const auto listening = engine::OnLog([&](const engine::LogLine& line) { heard.push_back(line.Text); });
  Server colors("avatarColors", R"({"_colors":["#FF0000FF"]})");
  CreateColorsBase(RemoteSettingsService({&colors}));
  colors.Json = "<html>";
  CreateColorsBase(RemoteSettingsService({&colors}));
  // A good text leaves one line, the model with its JSON. A bad one leaves two: the complaint, and
  // a model line with nothing after it. StartsWith leaves the rest of the class name open.
  EXPECT_THAT(heard,
              ElementsAre("model: \n{\"_colors\":[\"#FF0000FF\"]}",
                          StartsWith("[RemoteSettingsService] key + avatarColors has wrong value, cannot "
                                     "convert to core::settings::"),
                          "model: \n"));
}

TEST(RemoteSettings, PatchADatabaseInUse) {
  // Returns the capacity of Table after the patch. It begins as 2, so a result of 2 means that
  // nothing was taken over.
  const auto patched = [](const char* json) {
    ChestsBase chests;
    chests.Data = {{ecs::ObjectType::Chest, {.StartCapacity = 1}},
                   {ecs::ObjectType::Table, {.StartCapacity = 2}}};
    Server server("Chests", json);
    RemoteSettingsService({&server}).ApplyPatch(chests);
    return chests.Data[1].Settings.StartCapacity;
  };
  EXPECT_EQ(patched(R"({"Table": {"StartCapacity": 9, "MaxSlotsForAd": 9, "AddSlotsForCoinsPrice": 1}})"), 9);
  // A record in a patch has to be complete: without StartCapacity the other two members are not
  // taken either.
  EXPECT_EQ(patched(R"({"Table": {"MaxSlotsForAd": 9, "AddSlotsForCoinsPrice": 1}})"), 2)
      << "the rest would be 0";
  EXPECT_EQ(patched(R"({"BeginsAs": "Settings/Game/ChestsBase.json"})"), 2);
}

TEST(RemoteSettings, APatchMayLeaveOutWhatStays) {
  // The key is the name under which the server offers the patch, which differs from the name of
  // the class.
  const auto patch = [](auto& database, const char* key, const char* json) {
    Server server(key, json);
    RemoteSettingsService({&server}).ApplyPatch(database);
  };
  auto game = ReadDatabase<GameSettingsBase>("Settings/Game/GameSettingsBase.json");
  // Remembered from the file instead of written as a number, so tuning the game does not break the
  // test.
  const float speed = game.MapSettings().MaxSpeed;
  patch(game, "Game",
        R"({"PlayerSettings": {"Sensetivity": 1, "NearbyDistance": 7, "FullReviveCoinsPrice": 3}})");
  EXPECT_EQ(game.PlayerSettings().NearbyDistance, 7);
  EXPECT_EQ(game.MapSettings().MaxSpeed, speed);

  auto objects = ReadDatabase<ObjectsSettingBase>("Settings/Game/ObjectsSettingBase.json");
  const std::size_t count = objects.Data.ObjectSettings.size();
  // The patch has no ObjectSettings at all, and the count shows that leaving a part out does not
  // empty it.
  patch(objects, "Objects", R"({"ConsumableSettings": {"Apple": {"Thirst": 99}}})");
  EXPECT_EQ(objects.GetConsumable(ecs::ObjectType::Apple).Thirst, 99);
  EXPECT_EQ(objects.Data.ObjectSettings.size(), count);

  auto oases = ReadDatabase<OasisBaseScriptable>("Settings/Game/OasisBaseScriptable.json");
  // Even a patch without members is accepted, and the tutorial's oasis stays in place.
  patch(oases, "Oasises", "{}");
  EXPECT_NE(oases.GetTutorialOasis(), nullptr);
}

TEST(RemoteSettings, APatchChangesAllOrNothing) {
  // Patches a recipe that takes 20 seconds and returns its time afterwards: 9 means that the patch
  // was applied, 20 that it was refused.
  const auto seconds = [](const char* recipe) {
    ReceiptsBase recipes;
    recipes.Data = {{.Name = "Rope", .ProcessTimeS = 20}};
    Server server("Receipts", recipe);
    RemoteSettingsService({&server}).ApplyPatch(recipes);
    return recipes.Data[0].ProcessTimeS;
  };
  EXPECT_EQ(seconds(R"({"Rope": {"StationType": "Workbench", "ProcessTimeS": 9, "Income": {"Fiber": 3},
                                 "Outcome": {"Rope": 1}}})"),
            9);
  // The refused patches have a negative time, an income of 0 Fiber and an outcome without objects.
  EXPECT_EQ(seconds(R"({"Rope": {"ProcessTimeS": -9, "Income": {"Fiber": 3}, "Outcome": {"Rope": 1}}})"), 20);
  EXPECT_EQ(seconds(R"({"Rope": {"ProcessTimeS": 9, "Income": {"Fiber": 0}, "Outcome": {"Rope": 1}}})"), 20);
  EXPECT_EQ(seconds(R"({"Rope": {"StationType": "Workbench", "Income": {"Fiber": 3}, "Outcome": {}}})"), 20);

  BalloonSettingBase balloon, twoOfOneSlot;
  balloon.Data.MaxFuelCapacity = 100;
  // A capacity of 1 could be taken by itself, but two slots share the index 1. That the balloon
  // still holds 100 shows that the whole patch is checked before its first member is copied.
  twoOfOneSlot.Data = {.MaxFuelCapacity = 1, .FuelSlots = {{.Index = 1}, {.Index = 1}}};
  EXPECT_THROW(balloon.ApplyPatch(twoOfOneSlot), engine::ArgumentError);
  EXPECT_EQ(balloon.MaxFuelCapacity(), 100);
}

}  // namespace
}  // namespace core::settings
