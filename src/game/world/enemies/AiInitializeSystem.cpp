/*
 * Completes an entity that has just become an enemy. The enemy's type selects the tree, the
 * settings and the prefab, and the settings in turn select the weapon. Health and the hidden state
 * may already be there from a saved game, and both are respected.
 */
#include "game/world/enemies/AiInitializeSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/AiDesiredPosition.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/BTree.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/LookHeight.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Speed.h"
#include "ecs/model/game/Weapon.h"
#include "engine/behaviour/Tree.h"

namespace game::world {
namespace {

constexpr float Speed = 3;  // metres a second

// Such an enemy must not move with the ground.
bool IsBelowTheSand(const ecs::GameEntity& enemy) {
  // An enemy without a state counts as standing on the sand.
  return enemy.hasAiState() && enemy.aiState().Value == ecs::EAiState::Hide;
}

}  // namespace

AiInitializeSystem::AiInitializeSystem(ecs::GameContext& game, IBehaviourTreeFactory& behaviourTreeFactory,
                                       const core::settings::IAiSettingsBase& aiSettingsBase,
                                       const core::settings::IWeaponBase& weaponBase)
    : ReactiveSystem(game, {ecs::GameMatcher::Ai().Added()}),
      _behaviourTreeFactory(behaviourTreeFactory),
      _aiSettingsBase(aiSettingsBase),
      _weaponBase(weaponBase) {}

void AiInitializeSystem::React(engine::entities::EntitySpan<ecs::GameEntity> enemies) {
  for (ecs::GameEntity& enemy : enemies) {
    // Filter lets in only enemies without a tree, so this also marks the enemy as done. The tree
    // is built before the look height, speed and weapon below are set. If the factory throws, none
    // of them are.
    enemy.AddBTree(_behaviourTreeFactory.Create(enemy));

    const ecs::EEnemyType type = enemy.enemyType().Value;
    const core::settings::AiSettingsVo& settings = _aiSettingsBase.Get(type);
    enemy.ReplaceLookHeight(settings.LookHeight);
    enemy.ReplaceAiDesiredPosition(enemy.position().Value);       // it stands until its tree begins
    if (!enemy.hasHealth()) enemy.AddHealth(settings.MaxHealth);  // else it comes out of a saved game
    // Always taken from the settings: an enemy saved with 30 health and a maximum of 50 in the
    // settings goes on with 30 of 50.
    enemy.ReplaceMaxHealth(settings.MaxHealth);
    enemy.ReplaceSpeed(Speed);
    // The prefab is found by the name of the enum value, so renaming a value changes the prefab
    // that is asked for.
    enemy.ReplacePrefab(std::string(engine::NameOf(type)));
    enemy.isAimable(true);
    enemy.isOnGround(!IsBelowTheSand(enemy));
    enemy.isInstantiate(true);
    // An enemy without a weapon is never in attack distance. Otherwise the component holds a
    // pointer to the entry in the settings, not a copy.
    if (settings.WeaponType != ecs::ObjectType::None)
      enemy.ReplaceWeapon(&_weaponBase.Get(settings.WeaponType));
  }
}

}  // namespace game::world
