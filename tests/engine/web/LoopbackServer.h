#pragma once

#include <functional>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

namespace engine::web {

// A web server for tests that only this machine can reach. It takes one request after another.
class LoopbackServer {
 public:
  // Gets the whole request and gives the whole answer. An empty answer keeps the caller waiting.
  using Reply = std::function<std::string(const std::string& request)>;

  // The system finds a port, unless the server takes up that of an earlier one.
  explicit LoopbackServer(Reply reply, int port = 0);
  ~LoopbackServer();

  std::string Address(const std::string& path) const;
  int Port() const { return _port; }
  std::vector<std::string> Requests();

  static std::string Page(const std::string& status, const std::string& body,
                          const std::string& headers = {});

 private:
  void Serve();

  Reply _reply;
  int _socket;
  int _port;
  std::mutex _lock;
  std::vector<std::string> _requests;
  std::vector<int> _waiting;
  std::thread _thread;
};

}  // namespace engine::web
