#pragma once

#include "core/audio/IZxAudio.h"
#include "ecs/model/RewardVo.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/TemplatePool.h"
#include "ui/rewards/RewardIcon.h"

namespace ui::rewards {

// Where rewards are counted in. The panel swells a little at each of them.
struct RewardCounter {
  engine::canvas::TextView* Text = nullptr;
  engine::scene::Object* Panel = nullptr;
};

// How the icons leave the place of the reward.
struct RewardCourse {
  float GatherSeconds = 0;
  float Size = 1;                                    // that they grow to
  float ShrinkSeconds = 0;                           // on their way to the counter
  std::function<engine::Vector3(int index)> Offset;  // of the point from which each sets off; may be empty
};

// Icons that fly one after another to a counter, at most 21 of them, and with each the counter shows one
// more. The last one brings all that is left.
class RewardAnimation {
 public:
  static constexpr int MostSteps = 20;

  // The icons belong to the parent, which fills the screen.
  RewardAnimation(UiPanels& panels, engine::tween::Tweens& tweens, core::audio::IZxAudio& audio,
                  engine::scene::Object& parent)
      : _tweens(tweens),
        _audio(audio),
        _parent(parent),
        _coins(panels, parent, MostSteps),
        _experience(panels, parent, MostSteps) {}

  // `gained` is told how much has left so far. Throws for a reward that is neither coins nor experience.
  void Run(const ecs::RewardVo& reward, const engine::scene::Object& from, const RewardCourse& course,
           int initialAmount, RewardCounter counter, std::function<void(int)> gained,
           std::function<void()> complete);

 private:
  engine::tween::Tween Fly(RewardIcon& icon, engine::Vector3 from, engine::Vector3 gathering,
                           engine::Vector3 to, const RewardCourse& course) const;

  engine::tween::Tweens& _tweens;
  core::audio::IZxAudio& _audio;
  engine::scene::Object& _parent;
  TemplatePool<CoinIcon> _coins;
  TemplatePool<ExperienceIcon> _experience;
};

}  // namespace ui::rewards
