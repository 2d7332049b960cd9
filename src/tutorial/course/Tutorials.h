/*
 * Bundles references to the eleven lesson factories, so that a user such as TutorialService takes
 * one parameter instead of eleven. It creates no flow and holds no state of its own; whoever holds
 * it picks a factory by field and calls that directly.
 */
#pragma once

#include "tutorial/course/BalloonTutorialFactory.h"
#include "tutorial/course/CameraControlTutorialFactory.h"
#include "tutorial/course/CollectLootTutorialFactory.h"
#include "tutorial/course/CraftAndPlaceTutorialFactory.h"
#include "tutorial/course/CraftItemInStationTutorialFactory.h"
#include "tutorial/course/CraftItemTutorialFactory.h"
#include "tutorial/course/DiaryTutorialFactory.h"
#include "tutorial/course/DropContainerTutorialFactory.h"
#include "tutorial/course/HarvestTutorialFactory.h"
#include "tutorial/course/LandTutorialFactory.h"
#include "tutorial/course/ShootAtFlyingBoxTutorialFactory.h"

namespace tutorial {

// All factories.
struct Tutorials {
  // References can be bound only here, so a new factory needs a parameter, an initializer and a
  // field. The initializers run in the order of the fields below, whatever their order in this
  // list, so keep both the same.
  Tutorials(CameraControlTutorialFactory& cameraControl, CollectLootTutorialFactory& collectLoot,
            BalloonTutorialFactory& balloon, DiaryTutorialFactory& diary, LandTutorialFactory& land,
            ShootAtFlyingBoxTutorialFactory& shootAtFlyingBox, HarvestTutorialFactory& harvest,
            DropContainerTutorialFactory& dropContainer, CraftItemTutorialFactory& craftItem,
            CraftAndPlaceTutorialFactory& craftAndPlace,
            CraftItemInStationTutorialFactory& craftItemInStation)
      : CameraControl(cameraControl),
        CollectLoot(collectLoot),
        Balloon(balloon),
        Diary(diary),
        Land(land),
        ShootAtFlyingBox(shootAtFlyingBox),
        Harvest(harvest),
        DropContainer(dropContainer),
        CraftItem(craftItem),
        CraftAndPlace(craftAndPlace),
        CraftItemInStation(craftItemInStation) {}

  // None of the factories is owned: each must outlive this struct and its copies, which refer to
  // the same objects. The reference fields also rule out assigning one Tutorials to another.
  CameraControlTutorialFactory& CameraControl;
  CollectLootTutorialFactory& CollectLoot;
  BalloonTutorialFactory& Balloon;
  DiaryTutorialFactory& Diary;

  // TutorialService does not start these. Scenarios can, and a longer course could.
  LandTutorialFactory& Land;
  ShootAtFlyingBoxTutorialFactory& ShootAtFlyingBox;
  HarvestTutorialFactory& Harvest;
  DropContainerTutorialFactory& DropContainer;
  CraftItemTutorialFactory& CraftItem;
  CraftAndPlaceTutorialFactory& CraftAndPlace;
  CraftItemInStationTutorialFactory& CraftItemInStation;
};

}  // namespace tutorial
