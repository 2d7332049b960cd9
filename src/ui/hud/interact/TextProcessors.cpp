/*
 * Chooses the words under the crosshair. Success and failure at the balloon handle share one
 * method, which weighs the tutorial first, then the fuel, then the words of the caller. Other
 * things get the title stored for their object type.
 */
#include "ui/hud/interact/TextProcessors.h"

#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Fuel.h"
#include "game/GameExtensions.h"

namespace ui::hud {

using ecs::InteractType;

bool BalloonHandleTextProcessor::CanProcess(const ecs::InteractInfo& info) const {
  if (info.Type != InteractType::Usable) return false;
  const ecs::GameEntity* handle = game::GetBalloonHandle(_game);
  // Many things can be Usable, so the uid tells the handle from the rest. Without a handle, none
  // matches.
  return handle && handle->uid().Value == ecs::GetInteractedObjectUid(info.Parameters);
}

void BalloonHandleTextProcessor::Show(InteractLinkableText& text, const char* withFuel, bool onGround) {
  const ecs::GameEntity* balloon = _game.balloonEntity();
  // No balloon, no fuel component and a fuel of 0 all count as empty.
  const bool hasFuel = balloon && balloon->hasFuel() && balloon->fuel().Value > 0;
  const std::string& lesson = _tutorial.BalloonHandleError;
  // A lesson replaces the other words. With an empty lesson in the tutorial, fuel gives a blank
  // text without background, and no fuel falls through to the warning.
  if (_tutorial.IsTutorial && (hasFuel || !lesson.empty()))
    text.ShowText(lesson, !lesson.empty());
  else if (hasFuel)
    text.ShowText(withFuel, onGround);
  else
    text.ShowText("<color=#FF0000>Balloon out of fuel</color>", true);
}

bool TitleTextProcessor::CanProcess(const ecs::InteractInfo& info) const {
  return info.Type == InteractType::Loot || info.Type == InteractType::Resource ||
         info.Type == InteractType::Station || info.Type == InteractType::PlacedObject;
}

void TitleTextProcessor::ProcessInteractSuccess(InteractLinkableText& text,
                                                const ecs::InteractParameters& parameters) {
  // The object type is dereferenced here, so CanProcess may admit just those types whose
  // parameters carry one.
  text.ShowText(_objects.GetObject(*ecs::GetObjectType(parameters)).Title, true);
}

}  // namespace ui::hud
