#include "ui/log/DisplayLogView.h"

#include "engine/base/Text.h"
#include "engine/canvas/Motions.h"
#include "engine/canvas/panels/Theme.h"

namespace ui::log {

void DisplayLogView::ShowMessage(const std::string& message, const std::string& icon) {
  LogWithShadow& line = _lines->GetFirstAvailable();
  _tweens.Kill(line);  // the panel may have been hidden while this line was moving
  line.Show();
  line.ImageIcon->Owner().SetActive(!icon.empty());
  line.ImageIcon->Sprite = _theme.Sprites().Find(icon);
  line.TextLog->SetText(engine::ToUpper(message));
  line.CanvasGroup->Alpha = 1;
  auto& place = *line.Owner().Get<engine::canvas::Rectangle>();
  place.SetAnchoredPosition(StartPoint->AnchoredPosition());

  constexpr float StartFadeTimeS = MoveDurationS / 3;
  engine::tween::Sequence way;
  way.Append(SlideTo(place, EndPoint->AnchoredPosition(), MoveDurationS))
      .Insert(StartFadeTimeS, FadeTo(*line.CanvasGroup, 0, MoveDurationS - StartFadeTimeS))
      .With(engine::tween::Ease::CubicIn())  // slow at first, so that it can be read
      .For(line)
      .OnComplete([this, &line] { _lines->Release(line); });
  _tweens.Play(way);
}

}  // namespace ui::log
