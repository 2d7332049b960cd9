#pragma once

#include "engine/threads/MainThread.h"
#include "engine/web/Web.h"

namespace engine::web {

// Reaches no network. Tests set its answers; without one, each request fails as without a connection.
class QuietWeb final : public IWeb {
 public:
  using Reply = std::function<Answer(const Request&)>;

  explicit QuietWeb(threads::MainThread& main, Reply reply = {}) : _main(main), _reply(std::move(reply)) {}

  void Send(Request request, std::function<void(const Answer&)> answered) override {
    _main.Post([answer = Ask(request), stop = request.Stop, answered = std::move(answered)] {
      if (answered && !stop.stop_requested()) answered(answer);
    });
  }
  Answer Ask(const Request& request) override {
    return _reply ? _reply(request) : Answer{0, "There is no network", {}};
  }

 private:
  threads::MainThread& _main;
  Reply _reply;
};

}  // namespace engine::web
