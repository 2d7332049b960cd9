/*
 * Supplies the text widget with words and with a choice whether they get a background. The
 * processors do not overlap: one takes a single Usable thing, one takes four types that have
 * titles, and one takes notes. The balloon handle alone has words for failure; for the others the
 * text stays hidden.
 */
#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/GameContext.h"
#include "game/TutorialState.h"
#include "ui/hud/interact/InteractLinkableText.h"

// The names of things.
namespace ui::hud {

// Names the balloon's handle, or says why it can't be used: during the first lessons, without fuel and from
// the sand.
class BalloonHandleTextProcessor : public IInteractTextProcessor {
 public:
  BalloonHandleTextProcessor(ecs::GameContext& game, const game::TutorialState& tutorial)
      : _game(game), _tutorial(tutorial) {}
  bool CanProcess(const ecs::InteractInfo& info) const override;
  void ProcessInteractSuccess(InteractLinkableText& text, const ecs::InteractParameters&) override {
    // The plain name goes without a background, while the hint for failure below has one.
    Show(text, "Balloon handle", false);
  }
  void ProcessInteractFail(InteractLinkableText& text, const ecs::InteractParameters&) override {
    Show(text, "Jump on deck to use the handle", true);
  }

 private:
  // Both arguments count just when there is fuel and no tutorial; otherwise Show picks its own
  // words and background.
  void Show(InteractLinkableText& text, const char* withFuel, bool onGround);

  ecs::GameContext& _game;
  // Read anew at each call of Show, so a lesson changed meanwhile appears the next time.
  const game::TutorialState& _tutorial;
};

// Looks up the title by object type, so a new object needs no change here.
class TitleTextProcessor : public IInteractTextProcessor {
 public:
  explicit TitleTextProcessor(const core::settings::IObjectsSettingBase& objects) : _objects(objects) {}
  bool CanProcess(const ecs::InteractInfo& info) const override;
  void ProcessInteractSuccess(InteractLinkableText& text, const ecs::InteractParameters& parameters) override;

 private:
  const core::settings::IObjectsSettingBase& _objects;
};

// Notes have one fixed text, so neither parameters nor settings are read.
struct NoteTextProcessor : IInteractTextProcessor {
  bool CanProcess(const ecs::InteractInfo& info) const override {
    return info.Type == ecs::InteractType::Note;
  }
  void ProcessInteractSuccess(InteractLinkableText& text, const ecs::InteractParameters&) override {
    text.ShowText("Note with quests", true);
  }
};

}  // namespace ui::hud
