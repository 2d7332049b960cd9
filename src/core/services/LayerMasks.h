/*
 * Names the layers and turns the names into bit masks for searches in the scene. GameLayers fixes
 * the numbering; LayerMasks looks its names up once in the Layers it is given and joins the
 * results.
 */
#pragma once

#include "engine/scene/Layers.h"

namespace core {

namespace layers {
inline constexpr char Default[] = "Default";
inline constexpr char Player[] = "Player";
inline constexpr char Interactable[] = "Interactable";
inline constexpr char Ground[] = "Ground";
inline constexpr char Floor[] = "Floor";
inline constexpr char Ai[] = "Ai";
inline constexpr char BuildingTrigger[] = "BuildingTrigger";
inline constexpr char IgnoreRaycast[] = "Ignore Raycast";
inline constexpr char CharacterEquipment[] = "CharacterEquipment";
}  // namespace layers

// All layers of the game, in the order of their numbers.
inline engine::scene::Layers GameLayers() {
  using namespace layers;
  // Default has to stay first, because LayerMasks::All writes its bit as 1 without looking it up.
  return engine::scene::Layers(
      {Default, Player, Interactable, Ground, Floor, Ai, BuildingTrigger, IgnoreRaycast, CharacterEquipment});
}

// What the game's rays and balls look for.
struct LayerMasks {
  using Mask = engine::scene::Layers::Mask;

  explicit LayerMasks(const engine::scene::Layers& known)
      : Player(known.MaskOf({layers::Player})),
        Interactable(known.MaskOf({layers::Interactable})),
        Ground(known.MaskOf({layers::Ground})),
        Floor(known.MaskOf({layers::Floor})),
        Ai(known.MaskOf({layers::Ai})) {}

  const Mask Player;
  const Mask Interactable;
  const Mask Ground;
  const Mask Floor;
  const Mask Ai;
  // Members are set in the order of their declaration, so the joined masks must stay below the
  // single ones they read.
  const Mask GroundAndFloor = Ground | Floor;
  const Mask InteractableAndAi = Interactable | Ai;
  // BuildingTrigger, IgnoreRaycast and CharacterEquipment are left out.
  const Mask All = Mask{1} | Player | Interactable | Ground | Floor | Ai;  // with the first, "Default"
};

}  // namespace core
