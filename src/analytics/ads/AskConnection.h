#pragma once

#include "engine/streams/Listener.h"
#include "engine/web/ConnectionChecker.h"

namespace analytics::ads {

// Who has gone when the answer comes is not told any more.
inline engine::Subscription AskConnection(engine::web::IConnectionChecker& connection,
                                          std::function<void(bool isConnected)> answered) {
  const auto listener = std::make_shared<engine::streams::Listener<bool>>(std::move(answered));
  engine::Subscription asking(listener);
  connection.Check([listener] { listener->Call(true); }, [listener] { listener->Call(false); });
  return asking;
}

}  // namespace analytics::ads
