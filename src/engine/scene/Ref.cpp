/*
 * Makes the life flag when first needed, copied from _alive so that late Refs read null.
 */
#include "engine/scene/Ref.h"

namespace engine::scene {

const std::shared_ptr<bool>& Mortal::Life() const {
  if (!_life) _life = std::make_shared<bool>(_alive);
  return _life;
}

}  // namespace engine::scene
