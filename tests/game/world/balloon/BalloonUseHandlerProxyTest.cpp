/*
 * Checks that BalloonUseHandlerProxy passes calls on to the real handler and reports them to a
 * notifier. Handler gives fixed answers and marks the entity, which proves that a call came
 * through. Watcher turns each finished call into a line of text, and the test compares the whole
 * list.
 */
#include "proxies/BalloonUseHandlerProxy.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"

namespace game::world {
namespace {

using items::BalloonUseHandlerProxy;
using Response = std::unique_ptr<items::IUseResponse>;

struct Handler : items::IBalloonUseHandler {
  bool GetPlayerStayOnFloorLayerEnable() const override { return true; }
  void SetPlayerStayOnFloorLayerEnable(bool) override {}
  bool CanBeUsed(ecs::GameEntity&, ecs::GameEntity&) override { return true; }
  bool Responds(ecs::GameEntity&, ecs::GameEntity&) override { return true; }
  void PreHandleUseBegin(ecs::GameEntity&, ecs::GameEntity&) override {}
  Response HandleUseBegin(ecs::GameEntity& entity, ecs::GameEntity&) override {
    entity.isUsed(true);
    auto response = std::make_unique<items::BalloonUseResponse>();
    response->Success = true;
    return response;
  }
  void HandleUseExecute(ecs::GameEntity&, ecs::GameEntity&) override {}
  // An empty response, to see how the proxy reports null.
  Response HandleUseComplete(ecs::GameEntity&, ecs::GameEntity&) override { return nullptr; }
  void Reset(ecs::GameEntity& entity) override { entity.isUsed(false); }
};

struct Watcher : core::proxies::INotifier {
  void Before(const core::proxies::MethodMessage&) override {}
  // Written after the call, when the return value is known. With uids 7 and 8 and the answer true,
  // the line reads "CanBeUsed(7, 8) True".
  void After(const core::proxies::ReturnMessage& message) override {
    Told.push_back(std::string(message.MethodInfo.Name) + "(" +
                   engine::describe::Value(message.Args).ToText() + ") " + message.ReturnValue.ToText());
  }
  std::vector<std::string> Told;
};

TEST(BalloonUseHandlerProxy, TellsWhatIsDoneWithTheHandle) {
  ecs::GameContext game;
  ecs::GameEntity &handle = game.CreateEntity(), &balloon = game.CreateEntity();
  handle.AddUid(ecs::Uid(7));
  balloon.AddUid(ecs::Uid(8));
  Handler handler;
  Watcher watcher;
  BalloonUseHandlerProxy proxy(handler, watcher);

  EXPECT_TRUE(proxy.CanBeUsed(handle, balloon));
  // Tests only that the pointer is not null; the content of the response shows in the text below.
  EXPECT_TRUE(proxy.HandleUseBegin(handle, balloon));
  EXPECT_TRUE(handle.isUsed());
  EXPECT_FALSE(proxy.HandleUseComplete(handle, balloon));
  proxy.Reset(handle);
  EXPECT_FALSE(handle.isUsed());
  // Number and order must match exactly. The last two lines end in a space, because a null
  // response and a method without a result add no text after it.
  EXPECT_THAT(watcher.Told,
              testing::ElementsAre("CanBeUsed(7, 8) True",
                                   "HandleUseBegin(7, 8) ObjectType: None, BalloonState: Up, Success: True",
                                   "HandleUseComplete(7, 8) ", "Reset(7) "));
}

}  // namespace
}  // namespace game::world
