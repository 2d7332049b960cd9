#pragma once

#include "engine/threads/MainThread.h"
#include "engine/threads/ThreadPool.h"
#include "engine/web/Web.h"

namespace engine::web {

// The real network. Certificates are always checked, and an answer has a largest size.
class CurlWeb final : public IWeb {
 public:
  explicit CurlWeb(threads::MainThread& main);
  ~CurlWeb() override { Close(); }

  void Send(Request request, std::function<void(const Answer&)> answered) override;
  Answer Ask(const Request& request) override;

  // Ends all requests within a second, also those of other threads, and refuses new ones. For the end of the
  // program, before the pools of those threads go.
  void Close() { _closing.request_stop(); }

 private:
  threads::MainThread& _main;
  std::stop_source _closing;
  threads::ThreadPool _pool{8};  // last: its threads use the rest
};

}  // namespace engine::web
