/*
 * Binds the diary's storage, its service and its six panels. InstallDiary sets up the data side
 * and InstallDiaryPanels the views on a canvas, and both fill the same kind of container. The
 * service is given an order of -10, while the panels set no order of their own.
 */
#include "app/Installers.h"

#include "core/storage/LocalStorageDao.h"
#include "quests/diary/DiaryService.h"
#include "ui/diary/DiaryCollectRewardViewController.h"
#include "ui/diary/DiaryOpenViewController.h"
#include "ui/framework/UiBindExtensions.h"

namespace app {

using namespace engine::compose;
using namespace quests;
using namespace ui::diary;
using ui::BindUiView;

void InstallDiary(Container& game, const ResourceSubstitute& substitutes) {
  // BindObject tells whether a substitute was bound. The local file is bound only when it was not,
  // so this step adds one IDao<DiaryFile> and not two.
  if (!substitutes.BindObject<core::IDao<DiaryFile>>(game))
    game.Single<core::LocalStorageDao<DiaryFile>>(engine::files::FileName("/diarydata"))
        .As<core::IDao<DiaryFile>>();
  game.Single<DiaryPersistence>();
  // Bound before the panels, because they show its tasks as soon as they are initialised.
  game.Single<DiaryService>().As<IDiaryService, IInitializable, IDisposable>().Order(-10);
}

void InstallDiaryPanels(Container& game, engine::scene::Object& canvas) {
  BindUiView<DiaryOpenViewController, DiaryOpenView>(game, canvas)
      .As<DiaryOpenViewController, IInitializable, IDisposable>();
  BindUiView<DiaryLevelAndRewardsViewController, DiaryLevelAndRewardsView>(game, canvas)
      .As<DiaryLevelAndRewardsViewController, IInitializable, IDisposable>();
  BindUiView<DiaryTasksViewController, DiaryTasksView>(game, canvas)
      .As<DiaryTasksViewController, IInitializable, IDisposable>();
  // This panel and the two after it are bound without IDisposable, unlike the three above. A
  // controller that gains clean-up work needs the interface added to its list.
  BindUiView<DiaryMissionsViewController, DiaryMissionsView>(game, canvas)
      .As<DiaryMissionsViewController, IInitializable>();
  BindUiView<DiaryNavigationBarViewController, DiaryNavigationBarView>(game, canvas)
      .As<DiaryNavigationBarViewController, IInitializable>();
  BindUiView<DiaryCollectRewardViewController, DiaryCollectRewardView>(game, canvas)
      .As<DiaryCollectRewardViewController, IInitializable>();
}

}  // namespace app
