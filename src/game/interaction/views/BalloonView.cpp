/*
 * Sets up the balloon's flame and its handle. On creation the links are checked and the effects
 * prepared, and on linking the view becomes the usable owner of its entity and listens for burning
 * fuel. The handle has an entity of its own, made by CreateUsableEntities and tied to its view by
 * LinkUsables.
 */
#include "game/interaction/views/BalloonView.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/UsableOwner.h"
#include "ecs/model/game/UseHandle.h"
#include "engine/base/Errors.h"
#include "game/interaction/views/Fx.h"

namespace game::interaction {
namespace {

// Written on creation and compared on linking, so both must use this one constant.
constexpr char HandleName[] = "BalloonHandle";

}  // namespace

void BalloonView::OnCreated() {
  InteractableFurnitureView::OnCreated();
  // Checked before the links are followed below, so a faulty template fails at once and with a
  // clear message.
  if (!Handle || !EffectsRoot || !Glow) throw engine::Error("A balloon needs a handle, a flame and its glow");
  InitFx(*_fxHelper, *EffectsRoot, {EffectsRoot.Get(), Glow.Get()});
}

void BalloonView::OnLink(ecs::GameEntity& balloon) {
  InteractableFurnitureView::OnLink(balloon);
  balloon.ReplaceUsableOwner(this);
  Hear(balloon.SubscribeInProcessingListener(*this));
  Hear(balloon.SubscribeInProcessingRemovedListener(*this));
}

std::vector<ecs::GameEntity*> BalloonView::CreateUsableEntities(ecs::GameEntity& owner,
                                                                ecs::GameContext& context) {
  ecs::GameEntity& handle = context.CreateEntity();
  handle.AddUid(_uids.Next());
  handle.AddOwner(owner.uid().Value);
  handle.AddName(HandleName);
  handle.isUsable(true);
  // A handle created in flight starts as used, so its view shows it pulled from the start.
  handle.isUsed(_match.isPlayerFly());
  return {&handle};
}

void BalloonView::LinkUsables(const std::vector<ecs::GameEntity*>& entities) {
  for (ecs::GameEntity* entity : entities) {
    // Entities without a name or with another one are left alone.
    if (!entity->hasName() || entity->name().Value != HandleName) continue;
    entity->ReplaceLink(Handle.Get());
    // The system that toggles usables passes over entities without this handler, so the lever
    // would not react.
    entity->ReplaceUseHandle(&_useHandler);
    entity->ReplaceTransform(Handle->Transform());
  }
}

}  // namespace game::interaction
