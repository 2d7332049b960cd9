/*
 * Registers the daily quest service with its panel, persistence and tutorial objects, and
 * separately prepares a scene that begins with such quests. The two functions meet in
 * IDailyQuestsBase, which PrepareDailyQuests binds from a JSON file. InstallDailyQuests asks for
 * the InteractView while it runs, so the interaction panel must be bound before it is called.
 */
#include "app/Installers.h"

#include "core/settings/DailyQuestsBase.h"
#include "core/settings/DatabaseFile.h"
#include "game/world/match/MatchManager.h"
#include "quests/daily/DailyQuestService.h"
#include "tutorial/course/DailyQuestDisplayedTutorialFactory.h"
#include "tutorial/steps/DailyQuestSteps.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/quests/DailyQuestViewController.h"

namespace app {

using namespace engine::compose;
using namespace quests;

void InstallDailyQuests(Container& game) {
  // The panel comes and goes with the player's buttons, which only the game's own screen has.
  ui::BindUiView<ui::quests::DailyQuestViewController, ui::quests::DailyQuestView>(
      game, game.Get<ui::hud::InteractView>().Owner())
      .As<ui::quests::DailyQuestViewController, IInitializable, IDisposable>()
      .Eager();
  game.Single<core::settings::DailyQuestsHolder>();
  game.Single<DailyConditionParamsPersistence>();
  game.Single<DailyQuestService>().As<IDailyQuestService, IInitializable, IDisposable>().Eager();
  game.Single<tutorial::DailyQuestSteps>();
  game.Single<tutorial::DailyQuestDisplayedTutorialFactory>();
}

void PrepareDailyQuests(Container& game) {
  using namespace core::settings;
  // The MatchManager is a temporary that lives for this one call, so the container must already
  // provide MatchSettings and IMapsBase.
  game::world::MatchManager(game.Get<MatchSettings>(), game.Get<IMapsBase>()).StartTutorialMatch();
  game.CachedFrom([](Container&) {
        auto quests =
            std::make_unique<DailyQuestsBase>(ReadDatabase<DailyQuestsBase>("Settings/DailyQuestsBase.json"));
        // Only the object in memory is changed; the JSON file keeps its own number.
        quests->Data.TotalQuestsPerDayForVideoAd = 1;  // so that both kinds can be seen
        return quests;
      })
      .As<IDailyQuestsBase>();
}

}  // namespace app
