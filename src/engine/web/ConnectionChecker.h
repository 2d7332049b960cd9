#pragma once

#include <functional>
#include <string>

#include "engine/web/Web.h"

namespace engine::web {

// Whether the internet can be reached right now. An interface, so that tests can answer for it.
class IConnectionChecker {
 public:
  virtual ~IConnectionChecker() = default;
  // One of the two is called, on the main thread; either may be empty.
  virtual void Check(std::function<void()> success, std::function<void()> fail) = 0;
};

// Asks a page that needs no login. Only status 200 counts: a hotel's login page redirects.
class ConnectionChecker final : public IConnectionChecker {
 public:
  ConnectionChecker(IWeb& web, std::string page) : _web(web), _page(std::move(page)) {}

  void Check(std::function<void()> success, std::function<void()> fail) override {
    Request request{.Address = _page, .FollowRedirects = false};
    _web.Send(std::move(request), [=](const Answer& answer) {
      if (const auto& action = answer.Status == 200 ? success : fail) action();
    });
  }

 private:
  IWeb& _web;
  std::string _page;
};

}  // namespace engine::web
