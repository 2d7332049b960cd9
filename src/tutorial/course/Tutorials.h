#pragma once

#include "tutorial/course/BalloonTutorialFactory.h"
#include "tutorial/course/CameraControlTutorialFactory.h"
#include "tutorial/course/CollectLootTutorialFactory.h"
#include "tutorial/course/DiaryTutorialFactory.h"

namespace tutorial {

// All that there is to learn.
struct Tutorials {
  Tutorials(CameraControlTutorialFactory& cameraControl, CollectLootTutorialFactory& collectLoot,
            BalloonTutorialFactory& balloon, DiaryTutorialFactory& diary)
      : CameraControl(cameraControl), CollectLoot(collectLoot), Balloon(balloon), Diary(diary) {}

  CameraControlTutorialFactory& CameraControl;
  CollectLootTutorialFactory& CollectLoot;
  BalloonTutorialFactory& Balloon;
  DiaryTutorialFactory& Diary;
};

}  // namespace tutorial
