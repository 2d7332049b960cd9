#include "ui/log/NarrativeTipViewController.h"

#include <utility>

#include "engine/canvas/Rectangle.h"

namespace ui::log {

void NarrativeTipViewController::Initialize() {
  View.CanvasGroup->Alpha = 0;
  _heard = _signals.On<signals::SignalNarrativeTip>([this](const signals::SignalNarrativeTip& tip) {
    if (tip.Complete) Complete(tip);
    if (tip.End) End();
    if (!tip.Complete && !tip.End) Show(tip);
  });
}

void NarrativeTipViewController::Show(const signals::SignalNarrativeTip& tip) {
  _tip = tip;
  _isWaiting = true;
  if (!_checkboxProcessing) FadeIn();
}

void NarrativeTipViewController::FadeIn() {
  _isWaiting = false;
  View.CheckBoxBase->SetActive(_tip.ShowCheckbox);
  if (const auto& settings = _tip.ViewSettings) {
    auto& place = *View.Owner().Get<engine::canvas::Rectangle>();
    place.Pivot = settings->Pivot;
    place.AnchorMin = settings->AnchorMin;
    place.AnchorMax = settings->AnchorMax;
    place.SetAnchoredPosition(settings->Position);
  }
  View.FadeIn(_tip.Message);
}

void NarrativeTipViewController::Complete(const signals::SignalNarrativeTip& tip) {
  if (std::exchange(_isWaiting, false)) return;  // done before it was ever shown, so nothing is ticked
  if (!tip.ShowCheckbox) return FadeOut();
  _checkboxProcessing = true;
  View.EnableCheckBox([this] {
    _checkboxProcessing = false;
    FadeOut();
  });
}

void NarrativeTipViewController::FadeOut() {
  View.FadeOut([this] {
    if (_isWaiting && !_checkboxProcessing) FadeIn();  // else the end of the tick fades out first
  });
}

void NarrativeTipViewController::End() {
  View.ResetAnimation();
  View.CanvasGroup->Alpha = 0;
}

}  // namespace ui::log
