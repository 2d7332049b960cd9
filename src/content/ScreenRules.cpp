/*
 * Checks that what the screen shows and the speakers play is there: log lines and panel texts that
 * can be filled in, signs, effects, clips and the wheel's rewards. Each public function takes all
 * content, looks up what the code will ask for and blames the settings or file at fault, going on
 * after a fault so that one run reports many. The tables at the top pair a line or text with the
 * number of values it gets, and the text checks pass that number to a trial formatting.
 */
#include "content/Rules.h"
#include "content/Things.h"
#include "core/audio/ESoundFxType.h"
#include "core/settings/FxObjectBase.h"
#include "core/settings/FxType.h"
#include "core/settings/GameLogVo.h"
#include "core/settings/GameLogsBaseScriptable.h"
#include "core/settings/GameNotificationsBaseScriptable.h"
#include "core/settings/IFxObjectBase.h"
#include "core/settings/IconsDatabase.h"
#include "core/settings/InteractingIconBase.h"
#include "core/settings/SpinnerRewards.h"
#include "engine/base/Log.h"
#include "ui/localization/LocalizationData.h"

namespace content {

using namespace core::settings;
using ecs::InteractType;

namespace {

// How many values the game has for each line.
constexpr std::pair<GameLogType, int> Lines[] = {
    {GameLogType::AddItemToContainer, 2}, {GameLogType::RemoveItemFromContainer, 2},
    {GameLogType::FailAddItem, 0},        {GameLogType::ToolRequired, 1},
    {GameLogType::ExpandInventory, 1},    {GameLogType::BalloonNoFuel, 0},
    {GameLogType::DealDamage, 1}};

// The texts that panels ask for, and how many values they fill in.
constexpr std::pair<const char*, int> Texts[] = {{"Message.One.Arg", 1},
                                                 {"Button.Close", 0},
                                                 {"Menu.Button.Play", 0},
                                                 {"Menu.Button.Spin", 0},
                                                 {"Settings.Title.Settings", 0},
                                                 {"Settings.Button.SoundFx", 0},
                                                 {"Settings.Button.Music", 0},
                                                 {"Settings.Button.Vibration", 0},
                                                 {"Experience.Level.Newbie", 0},
                                                 {"Experience.Level.Member", 0},
                                                 {"Experience.Level.Profi", 0},
                                                 {"Experience.Level.Expert", 0},
                                                 {"Experience.Level.Hero", 0},
                                                 {"Experience.Level.Legend", 0},
                                                 {"Experience.Level.Immortal", 0},
                                                 {"Spinner.Text.TillFreeTimer", 1},
                                                 {"Spinner.Button.NoThanks", 0},
                                                 {"Spinner.Button.Spin", 0},
                                                 {"Spinner.Button.SpinAgain", 0},
                                                 {"GameResult.Text.KilledBy", 0},
                                                 {"GameResult.Text.Defeated", 0},
                                                 {"GameResult.Text.Rank", 0},
                                                 {"GameResult.Text.Eliminate", 0},
                                                 {"GameResult.Text.Reward", 0},
                                                 {"GameResult.Text.Experience", 0},
                                                 {"GameResult.Button.PlayAgain", 0},
                                                 {"GameResult.Button.FreeSpin", 0}};

// Why a text cannot be filled in with so many values; empty when it can.
std::string FaultIn(const std::string& text, int values) {
  // Blank values stand in for real ones, since only their number matters here. The array holds as
  // many as the largest count in the tables, 2, and must grow with it.
  const engine::FormatArgument any[2];
  try {
    // The result is thrown away: what counts is whether formatting throws. Its message then
    // becomes the fault.
    engine::FormatList(text, any, values);
    return {};
  } catch (const engine::Error& error) {
    return error.what();
  }
}

}  // namespace

// Tries log lines first, then the notification, then the panels' texts. A text without English is
// blamed, while one that lacks another language only brings a warning.
void LinesAndTextsExist(Content& all) {
  for (const auto& [type, values] : Lines) {
    const GameLogVo* line = FindFirst(all.Get<GameLogsBaseScriptable>().Data, &GameLogVo::GameLogType, type);
    // A line that was not found takes the same way to the report as one that cannot be filled in,
    // so the pointer is never followed when null.
    const std::string fault = line ? FaultIn(line->Pattern, values) : "this line does not exist";
    if (!fault.empty()) all.Blame<GameLogsBaseScriptable>(engine::Format("{0}", type), "{0}", fault);
  }
  // This is the one notification tried here, and it is given one value.
  const EGameNotificationType type = EGameNotificationType::EnterLocation;
  const GameNotificationVo* notification =
      FindFirst(all.Get<GameNotificationsBaseScriptable>().Data, &GameNotificationVo::NotificationType, type);
  const std::string fault =
      notification ? FaultIn(notification->Pattern, 1) : "this notification does not exist";
  if (!fault.empty()) all.Blame<GameNotificationsBaseScriptable>(engine::Format("{0}", type), "{0}", fault);

  using namespace ui::localization;
  const auto translations = LocalizationData::Read(all.Faults());
  // English must exist for each text. Once it does, the text is tried in each language it has,
  // because a translator can spoil a placeholder in one language alone:
  // "Spinner.Text.TillFreeTimer" must accept one value in all of them.
  for (const auto& [name, values] : Texts) {
    const Key* key = translations.Find(name);
    if (!key || !key->Exists(ELanguage::English))
      all.BlameFile(LocalizationData::File, "English", "{0} is missing", name);
    else
      for (const Value& text : key->Values)
        if (const std::string fault = FaultIn(text.Text, values); !fault.empty())
          all.BlameFile(LocalizationData::File, engine::Format("{0}.{1}", text.Language, name), "{0}", fault);
  }
  // Gathers the gaps of a language into one warning, such as "Button.Close, Menu.Button.Play",
  // instead of one for each text. A name without any key is passed over, as the loop above has
  // blamed it already.
  for (const ELanguage language : translations.Languages) {
    std::string missing;
    for (const auto& [name, values] : Texts)
      if (const Key* key = translations.Find(name); key && !key->Exists(language))
        missing += (missing.empty() ? "" : ", ") + std::string(name);
    if (!missing.empty())
      engine::LogWarning(engine::Format("{0}: {1}: not translated, and shown in English: {2}",
                                        LocalizationData::File, language, missing));
  }
}

// Goes from signs to symbols, then to effects and clips. The order of these steps does not matter,
// as none uses what another found.
void SignsEffectsAndSoundsExist(Content& all) {
  const InteractingIconBase& signs = all.Get<InteractingIconBase>();
  for (const InteractType type : {InteractType::Loot, InteractType::Placement, InteractType::Station,
                                  InteractType::Usable, InteractType::PlacedObject, InteractType::Resource}) {
    // A resource needs no sign on the button, but like the other types it needs one for the
    // crosshair, which is checked next.
    if (type != InteractType::Resource && !FindFirst(signs.Data.OfButton, &InteractingIconVo::Type, type))
      all.Blame<InteractingIconBase>("OfButton", "{0} has no sign", type);
    if (signs.GetAimable(type).empty())
      all.Blame<InteractingIconBase>("OfCrosshair", "{0} has no sign", type);
  }
  // Only the names of the symbols are of interest, so their descriptions stay unparsed values.
  const auto symbols =
      all.Read<engine::OrderedMap<std::string, engine::describe::Value>>("Panels/Theme/Symbols.json");
  // Both lists of signs draw their icons from the same symbols, so one misspelt icon is blamed
  // once for each sign that uses it.
  for (const auto* icons : {&signs.Data.OfButton, &signs.Data.OfCrosshair})
    for (const InteractingIconVo& icon : *icons)
      if (!symbols.Find(icon.Icon))
        all.Blame<InteractingIconBase>("", "{0}: there is no {1} in Panels/Theme/Symbols.json", icon.Type,
                                       icon.Icon);
  // Here the test is the other way round: a sprite must not share its name with a symbol.
  for (const IconObject& icon : all.Get<IconsDatabase>().Data.IconObjects)
    if (symbols.Find(icon.Sprite))  // which would be seen in place of the thing's picture
      all.Blame<IconsDatabase>("IconObjects", "{0}: Panels/Theme/Symbols.json has a {1} as well",
                               icon.ObjectType, icon.Sprite);
  // The entry with value 0 stands for no effect and is left out. Any value added to the enum needs
  // a prefab of its own from then on.
  for (const engine::EnumEntry& type : engine::AboutEnum<FxType>())
    if (type.Value &&
        !FindFirst(all.Get<FxObjectBase>().Data, &FxPrefab::Type, static_cast<FxType>(type.Value)))
      all.Blame<FxObjectBase>("", "{0} has no effect", type.Name);

  // Names are relative to Sound/, folder included. These are asked for by name, not through the
  // enum below.
  std::vector<std::string> clips = {"Ui/Click", "Fx/AddCoin", "Fx/AddExperience"};
  // The name of the enum value is the name of the clip: ShotRifle asks for Sound/Fx/ShotRifle.
  // Renaming a value therefore means renaming its clip. None, with value 0, has no clip.
  for (const engine::EnumEntry& type : engine::AboutEnum<core::audio::ESoundFxType>())
    if (type.Value) clips.push_back("Fx/" + std::string(type.Name));
  for (const std::string& clip : clips)
    if (!all.Files().Knows("Sound/" + clip))
      all.BlameFile("Manifest.json", "", "there is no Sound/{0}", clip);
}

// The rewards judge themselves: this calls the static function of SpinnerRewards, not the helper
// above, and an empty answer means that nothing is wrong.
void TheWheelCanGiveItsRewards(Content& all) {
  const std::string fault = SpinnerRewards::FaultIn(all.Get<SpinnerRewards>().Data);
  if (!fault.empty()) all.Blame<SpinnerRewards>("", "{0}", fault);
}

}  // namespace content
