#pragma once

#include <cstdint>
#include <functional>
#include <optional>
#include <stop_token>
#include <string>

#include "engine/describe/Json.h"
#include "engine/web/Web.h"

namespace core::web {

template <class T>
struct WebResponse {
  std::int64_t ResponseCode = 0;  // 0 without an answer
  std::optional<T> Value;         // empty after an error, and for an empty body
  std::string Error;

  bool IsSuccess() const { return Error.empty(); }
};

// Gets a page. Each call is answered once, on the main thread, unless the requester has gone by then.
template <class T>
class IWebRequester {
 public:
  template <class Body>
  using Callback = std::function<void(const WebResponse<Body>&)>;

  virtual ~IWebRequester() = default;
  virtual void Get(const std::string& url, Callback<T> callback) = 0;  // the body is the JSON of a T
  virtual void GetText(const std::string& url, Callback<std::string> callback) = 0;
};

template <class T>
class WebRequester final : public IWebRequester<T> {
 public:
  template <class Body>
  using Callback = typename IWebRequester<T>::template Callback<Body>;

  explicit WebRequester(engine::web::IWeb& web) : _web(web) {}
  ~WebRequester() override { _gone.request_stop(); }

  void Get(const std::string& url, Callback<T> callback) override {
    Send<T>(url, std::move(callback), [](const std::string& body) -> std::optional<T> {
      return body.empty() ? std::nullopt : std::optional(engine::describe::FromJson<T>(body));
    });
  }
  void GetText(const std::string& url, Callback<std::string> callback) override {
    Send<std::string>(url, std::move(callback), [](const std::string& body) { return std::optional(body); });
  }

 private:
  template <class Body, class Read>
  void Send(const std::string& url, Callback<Body> callback, Read read) {
    const auto answered = [callback = std::move(callback), read](const engine::web::Answer& answer) {
      WebResponse<Body> response{answer.Status, {}, answer.Error};
      try {
        if (answer.IsSuccess()) response.Value = read(answer.Body);
      } catch (const engine::describe::JsonError&) {
        response.Error =
            "The answer makes no sense";  // the parser's own text could put parts of the body into a log
      }
      if (callback) callback(response);
    };
    _web.Send({.Address = url, .Stop = _gone.get_token()}, answered);
  }

  engine::web::IWeb& _web;
  std::stop_source _gone;
};

}  // namespace core::web
