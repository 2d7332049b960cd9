#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/GameContext.h"
#include "game/TutorialState.h"
#include "ui/hud/interact/InteractLinkableText.h"

// The names of things.
namespace ui::hud {

// Names the balloon's handle. During the first lessons it says that the handle can't be used yet.
class BalloonHandleTextProcessor : public IInteractTextProcessor {
 public:
  BalloonHandleTextProcessor(ecs::GameContext& game, const game::TutorialState& tutorial)
      : _game(game), _tutorial(tutorial) {}
  bool CanProcess(const ecs::InteractInfo& info) const override;
  void ProcessInteractSuccess(InteractLinkableText& text, const ecs::InteractParameters& parameters) override;

 private:
  ecs::GameContext& _game;
  const game::TutorialState& _tutorial;
};

class TitleTextProcessor : public IInteractTextProcessor {
 public:
  explicit TitleTextProcessor(const core::settings::IObjectsSettingBase& objects) : _objects(objects) {}
  bool CanProcess(const ecs::InteractInfo& info) const override;
  void ProcessInteractSuccess(InteractLinkableText& text, const ecs::InteractParameters& parameters) override;

 private:
  const core::settings::IObjectsSettingBase& _objects;
};

struct NoteTextProcessor : IInteractTextProcessor {
  bool CanProcess(const ecs::InteractInfo& info) const override {
    return info.Type == ecs::InteractType::Note;
  }
  void ProcessInteractSuccess(InteractLinkableText& text, const ecs::InteractParameters&) override {
    text.ShowText("Note with quests", true);
  }
};

}  // namespace ui::hud
