#pragma once

#include "ecs/model/GameContext.h"
#include "ui/framework/LinkableUiView.h"

namespace ui {

using GameLinkableUiView = LinkableUiView<ecs::GameEntity>;

}  // namespace ui
