#pragma once

#include <functional>
#include <stop_token>
#include <string>
#include <string_view>

#include "engine/base/EnumNames.h"

namespace engine::web {

ENUM(Method, GET, POST, PUT)

struct Request {
  std::string Address;  // http or https
  engine::web::Method Method = Method::GET;
  std::string Body;
  std::string ContentType;
  float TimeLimit = 30;  // seconds
  bool FollowRedirects = true;
  bool PostsAgain = true;  // a redirected POST sends its body again; otherwise it goes on as a GET
  std::stop_token Stop;    // its source cancels the request
};

struct Answer {
  long Status = 0;    // 0: there was no answer
  std::string Error;  // empty when all went well; a status from 400 on is an error
  std::string Body;

  bool IsSuccess() const { return Error.empty(); }
  bool IsNetworkError() const { return Status == 0; }
};

// Neither addresses nor bodies ever reach the log: they may hold tokens.
class IWeb {
 public:
  virtual ~IWeb() = default;

  // From any thread. `answered` is called on the main thread, but not for a request that was cancelled.
  virtual void Send(Request request, std::function<void(const Answer&)> answered) = 0;

  // Waits for the answer, so it is for pool threads only. There always is one.
  virtual Answer Ask(const Request& request) = 0;
};

// One segment of an address's path: "a/b" becomes "a%2Fb".
std::string EscapeSegment(std::string_view text);

// Whether others on the way could read what is sent there. They can't over https, or within this machine.
bool OthersCanRead(std::string_view address);

}  // namespace engine::web
