/*
 * Shows videos after a check of the connection, and decides when one counts as watched. Show
 * clears _clicked and _finished. The event methods then set and read them, so that a close after
 * the finish does not report Complete again.
 */
#include "analytics/yodo1/Yodo1RewardVideoManager.h"

#include "analytics/ads/AskConnection.h"

namespace analytics::yodo1 {

using core::EAdState;

bool Yodo1RewardVideoManager::IsLoaded(const core::AdRequest&) {
  if (!Initializer.SdkInitialized() || !Sdk.VideoIsReady()) return false;
  Report(EAdState::Preload);
  Report(EAdState::Loaded);
  return true;
}

void Yodo1RewardVideoManager::Show(const core::AdRequest&) {
  _clicked = _finished = false;
  const auto show = [this](bool isConnected) {
    if (isConnected)
      Sdk.ShowVideo();
    else
      Report(EAdState::FailToPlay, "No internet connection");
  };
  // Without a started library the connection is not checked, and show reports FailToPlay at once.
  if (Initializer.SdkInitialized())
    _asking = ads::AskConnection(_connection, show);
  else
    show(false);
}

bool Yodo1RewardVideoManager::StopWaiting() {
  const bool isStopped = _asking.IsLive();
  // Ending the check keeps show from running, so the video does not start any more.
  _asking.End();
  return isStopped;
}

void Yodo1RewardVideoManager::OnClosed() {
  // A click and then a close gives Clicked, Complete, Close; a close alone gives only Close.
  if (std::exchange(_clicked, false)) Report(EAdState::Complete);
  Report(EAdState::Close);
}

void Yodo1RewardVideoManager::OnFinished() {
  Log("OnAdRewarded and OnAdClosed");
  _finished = true;
  _clicked = false;
  Report(EAdState::Complete);
  Report(EAdState::Close);
}

void Yodo1RewardVideoManager::OnClicked() {
  Report(EAdState::Clicked);
  // After OnFinished a click no longer counts, as Complete has already been reported.
  _clicked = !_finished;
}

}  // namespace analytics::yodo1
