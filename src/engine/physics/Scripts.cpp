/*
 * Enters the colliders and the other physics scripts into a catalog, each under a fixed name and
 * most with the settings they are built from.
 */
#include "engine/physics/Scripts.h"

#include "engine/physics/CharacterController.h"
#include "engine/physics/RigidBody.h"
#include "engine/physics/TriggerListener.h"
#include "engine/scene/ScriptCatalog.h"

namespace engine::physics {

// The names are plain strings: renaming a class leaves them alone, but changing one breaks the
// templates that use it.
void AddPhysicsScripts(scene::ScriptCatalog& scripts) {
  scripts.Add<BoxCollider, BoxColliderSettings>("BoxCollider");
  scripts.Add<SphereCollider, SphereColliderSettings>("SphereCollider");
  scripts.Add<CapsuleCollider, CapsuleColliderSettings>("CapsuleCollider");
  scripts.Add<RampCollider, RampColliderSettings>("RampCollider");
  scripts.Add<MeshCollider, MeshColliderSettings>("MeshCollider");
  scripts.Add<PlaneCollider>("PlaneCollider");
  scripts.Add<CharacterController, CharacterControllerSettings>("CharacterController");
  scripts.Add<TriggerListener, TriggerListenerSettings>("TriggerListener");
  scripts.Add<RigidBody, RigidBodySettings>("RigidBody");
}

}  // namespace engine::physics
