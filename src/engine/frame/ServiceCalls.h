#pragma once

#include "engine/compose/Container.h"
#include "engine/frame/FrameDriver.h"
#include "engine/streams/Subscriptions.h"

namespace engine::frame {

// Calls a started container's services at their places in the frame, for as long as this lives.
class ServiceCalls {
 public:
  ServiceCalls(FrameDriver& driver, const compose::Container& services);

 private:
  streams::Subscriptions _calls;
};

}  // namespace engine::frame
