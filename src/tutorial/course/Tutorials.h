#pragma once

#include "tutorial/course/BalloonTutorialFactory.h"
#include "tutorial/course/CameraControlTutorialFactory.h"
#include "tutorial/course/CollectLootTutorialFactory.h"

namespace tutorial {

// All that there is to learn.
struct Tutorials {
  Tutorials(CameraControlTutorialFactory& cameraControl, CollectLootTutorialFactory& collectLoot,
            BalloonTutorialFactory& balloon)
      : CameraControl(cameraControl), CollectLoot(collectLoot), Balloon(balloon) {}

  CameraControlTutorialFactory& CameraControl;
  CollectLootTutorialFactory& CollectLoot;
  BalloonTutorialFactory& Balloon;
};

}  // namespace tutorial
