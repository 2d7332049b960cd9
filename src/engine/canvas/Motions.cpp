/*
 * Builds tweens that read a value of an element when needed and write it back as they run. The
 * functions hold the element by reference, so each tween is tied to it with For.
 */
#include "engine/canvas/Motions.h"

#include <cmath>

#include "engine/base/Text.h"

namespace engine::canvas {

tween::Tween FadeTo(Group& group, float alpha, float seconds) {
  return tween::ChangeTo([&] { return group.Alpha; }, [&](float now) { group.Alpha = now; }, alpha, seconds)
      .For(group);
}

tween::Tween FadeTo(Graphic& graphic, float alpha, float seconds) {
  return tween::ChangeTo([&] { return graphic.Color.A; }, [&](float now) { graphic.Color.A = now; }, alpha,
                         seconds)
      .For(graphic);
}

tween::Tween SlideTo(Rectangle& rectangle, Vector2 anchoredPosition, float seconds) {
  return tween::ChangeTo([&] { return rectangle.AnchoredPosition(); },
                         [&](Vector2 now) { rectangle.SetAnchoredPosition(now); }, anchoredPosition, seconds)
      .For(rectangle);
}

tween::Tween TypeText(TextView& view, std::string text, float seconds) {
  // Counted without tags, so these take no time to type.
  const std::size_t letters = paint::ReadMarkup(text).size();
  // Shared, because begin fills it and show, a separate function, reads it.
  const auto before = std::make_shared<std::u32string>();
  const auto show = [=, &view](float way) {
    // The end sets the text itself, which also drops what is left of a longer old one.
    if (way >= 1) return view.SetText(text);
    const auto typed =
        static_cast<std::size_t>(std::max(0.0f, std::floor(way * static_cast<float>(letters))));
    // Halfway through typing "Abcd" over "uvwxyz", typed is 2 and the view shows "Abwxyz".
    const std::string rest = typed < before->size() ? FromCharacters(before->substr(typed)) : "";
    view.SetText(paint::FirstLetters(text, typed) + paint::Untagged(rest));
  };
  const auto begin = [=, &view] {
    // Read when the tween begins, so it types over what stands there then, not when it was made.
    before->clear();
    for (const paint::Letter& letter : paint::ReadMarkup(view.Text())) before->push_back(letter.Code);
  };
  return tween::Change(seconds, show, begin).For(view);
}

}  // namespace engine::canvas
