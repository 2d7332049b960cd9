/*
 * Picks out the signals that services want to hear of and brings them into a common form, which
 * the handler of each service receives through its own publishing method. Signals of other types
 * are passed over. Settings take another path: the controls are subscribed to once, when the
 * analyticables are handed over, and each later change is published from the subscription.
 */
#include "analytics/adapters/SharedHandlers.h"

#include <cctype>

#include "core/proxies/MarksOfCalls.h"
#include "engine/base/Errors.h"
#include "engine/base/Text.h"
#include "engine/canvas/Slider.h"
#include "engine/canvas/Toggle.h"
#include "game/world/MatchSignals.h"

namespace analytics::adapters {

void AbstractAdHandler::HandleSignal(const events::AnySignal& signal) {
  const auto* ad = signal.As<signals::SignalAd>();
  if (!ad) return;
  // The type is put in lower case, and ReportingAdHandler compares it with "video" in that form.
  // The state keeps the case of its name.
  Segment segment{{"type", engine::ToLower(engine::NameOf(ad->AdType))},
                  {"state", engine::NameOf(ad->State)}};
  if (!ad->Error.empty()) segment.Add("error", ad->Error);
  // This asks whether the answer is known, not whether it is true: a known false is sent too.
  if (ad->NetworkOrHttpError) segment.Add("networkOrHttpError", *ad->NetworkOrHttpError);
  segment.Add("sdk", engine::NameOf(ad->SdkType));
  if (ad->AdPlace) segment.Add("place", ad->AdPlace->Place);
  // A network may use one of the keys above for something of its own.
  for (const auto& [key, value] : ad->AdResponse)
    if (!value.IsAbsent() && !segment.Find(key)) segment.Add(key, value);
  // The duration travels beside the segment, since one service wants it among the parameters and
  // another as an argument of its own.
  PublishEvent(ad->State, std::move(segment), ad->Duration);
}

void AbstractGameOverHandler::HandleSignal(const events::AnySignal& signal) {
  // Both signals carry the same data, so a defeat is published just like any other end of a match.
  if (const auto* over = signal.As<signals::SignalGameOver>()) PublishEvent(over->GameOverData);
  if (const auto* defeat = signal.As<signals::SignalGameOverDefeat>()) PublishEvent(defeat->GameOverData);
}

Segment AbstractGameOverHandler::CreateSegment(const core::profile::GameOverData& data) {
  Segment segment{{"map", data.MapName},
                  {"result", engine::NameOf(data.GameResult)},
                  {"eliminations", data.Eliminations},
                  {"rank", data.Rank},
                  {"score", data.Score},
                  {"coins", data.RewardCoins},
                  {"xp", data.RewardXp},
                  {"popLDownCount", data.PopularLevelSizeDownCount},
                  {"popLUpCount", data.PopularLevelSizeUpCount},
                  {"popularLevel", data.PopularLevel},
                  {"playerLevel", data.PlayerLevel},
                  {"maxFps", data.MaxFps},
                  {"avgFps", data.AvgFps},
                  {"roundTime", data.RoundTime}};
  for (const auto& [event, count] : data.CombatEvents) {
    std::string name(engine::NameOf(event));
    // Makes a name such as "AbcDef" into "abcDef", in line with the keys above. The cast to
    // unsigned char is needed because tolower is undefined for negative values, which a plain char
    // may have.
    if (!name.empty()) name[0] = static_cast<char>(std::tolower(static_cast<unsigned char>(name[0])));
    segment.Add(name, count);
  }
  return segment;
}

void AbstractSaveSettingsHandler::HandleAnalyticables(
    const std::vector<events::IAnalyticable*>& analyticables) {
  for (const events::IAnalyticable* view : analyticables)
    for (const events::AnalyticControl& control : view->AnalyticControls()) {
      const auto* attribute = std::get_if<events::SettingsAttribute>(&control.Attribute);
      if (!attribute) continue;
      // Runs long after the loop is over, so it holds its own copy of the parameter and nothing of
      // the loop's variables. It also holds this, which is why the subscriptions are kept in a
      // member of the handler.
      const auto publish = [this, parameter = attribute->Parameter](float value) {
        PublishEvent(parameter, value);
      };
      // A toggle is turned into 1 or 0, while a slider passes its value on as it is. A settings
      // attribute on any other control throws and ends the loop, so the controls after it are not
      // subscribed to.
      if (const auto* toggle = dynamic_cast<const engine::canvas::Toggle*>(control.Control))
        _changes.Add(toggle->IsOn.OnChange([publish](bool isOn) { publish(isOn ? 1 : 0); }));
      else if (const auto* slider = dynamic_cast<const engine::canvas::Slider*>(control.Control))
        _changes.Add(slider->Value().OnChange(publish));
      else
        throw engine::ArgumentError(
            "Settings attribute can be applied only to UI.Toggle and UI.Slider, analyticable: " +
            std::string(view->ViewName()));
    }
}

void AbstractUpdateUsernameHandler::HandleSignalProxyAfter(
    const core::proxies::ReturnMessage& methodMessage) {
  // The mark on the method decides, not its name, so a renamed method is still recognised while it
  // carries the mark.
  if (!methodMessage.MethodInfo.FindMark(core::proxies::marks::UpdateUsername)) return;
  // The name is read from the first argument below, so a marked method must take the new name and
  // nothing else.
  if (methodMessage.Args.size() != 1)
    throw engine::ArgumentError("[AbstractChangeUsernameHandler] ArgCount should be equal 1");
  PublishChangeUsername(methodMessage.Args[0].ToText());
}

}  // namespace analytics::adapters
