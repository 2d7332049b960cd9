/*
 * Chooses the project's ILoggly and then tells it which types may log. The address comes from the
 * ServicesFile, which must be bound first. A real Loggly is used only for a complete address that
 * passes the check; otherwise a LogglyWrapper fills the place.
 */
#include "app/Installers.h"

#include "analytics/ads/AbstractAdsService.h"
#include "analytics/logs/Loggly.h"
#include "analytics/yodo1/Yodo1InterstitialManager.h"
#include "analytics/yodo1/Yodo1RewardVideoManager.h"
#include "core/web/ServicesFile.h"
#include "quests/diary/DiaryService.h"
#include "ui/diary/DiaryCollectRewardViewController.h"
#include "ui/diary/DiaryLevelAndRewardsViewController.h"
#include "ui/diary/DiaryOpenViewController.h"
#include "ui/diary/DiaryTasksViewController.h"

namespace app {

using namespace analytics::logs;

void InstallLogCollector(engine::compose::Container& project) {
  const auto collector = project.Get<core::web::ServicesFile>().Get<LogglyAddress>("LogCollector");
  const bool isSet = !collector.Url.empty() && !collector.Token.empty();
  // An address that fails this check is not used at all: the warning is written and no Loggly is
  // bound.
  if (isSet && engine::web::OthersCanRead(collector.Url))
    engine::LogWarning("No log is sent, because the address of the log collector must begin with https.");
  else if (isSet)
    project.Single<Loggly>(collector).As<ILoggly>();
  // Covers both the unset and the refused address. With a Url but an empty Token, isSet is false,
  // neither branch above runs, and an empty list leads to LogglyWrapper.
  if (project.List<ILoggly>().empty()) project.Single<LogglyWrapper>().As<ILoggly>();

  // Must come after the binding above, since it needs an ILoggly to exist.
  project.Get<ILoggly>()
      .AddAllowedType<ui::diary::DiaryOpenViewController>()
      .AddAllowedType<ui::diary::DiaryTasksViewController>()
      .AddAllowedType<ui::diary::DiaryCollectRewardViewController>()
      .AddAllowedType<ui::diary::DiaryLevelAndRewardsViewController>()
      .AddAllowedType<quests::DiaryService>()
      .AddAllowedType<analytics::yodo1::Yodo1InterstitialManager>()
      .AddAllowedType<analytics::yodo1::Yodo1RewardVideoManager>()
      .AddAllowedType<analytics::ads::InterstitialWrapper>()
      .AddAllowedType<analytics::ads::RewardVideoWrapper>()
      .AddAllowedType<analytics::ads::RewardVideoService>()
      .AddAllowedType<analytics::ads::InterstitialService>();
}

}  // namespace app
