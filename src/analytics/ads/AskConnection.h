#pragma once

#include "engine/streams/Listener.h"
#include "engine/web/ConnectionChecker.h"

namespace analytics::ads {

// The callback is not called once the returned subscription has ended, which is live until then.
inline engine::Subscription AskConnection(engine::web::IConnectionChecker& connection,
                                          std::function<void(bool isConnected)> answered) {
  const auto listener = std::make_shared<engine::streams::Listener<bool>>(std::move(answered));
  engine::Subscription asking(listener);
  const auto answer = [listener](bool isConnected) {
    listener->Live = false;
    listener->Call(isConnected);
  };
  connection.Check([answer] { answer(true); }, [answer] { answer(false); });
  return asking;
}

}  // namespace analytics::ads
