#include "engine/web/CurlWeb.h"

#include <curl/curl.h>

#include <array>
#include <memory>

namespace engine::web {
namespace {

constexpr std::size_t LargestBody = 8 << 20;
constexpr long MostRedirects = 5;

std::size_t Receive(char* data, std::size_t, std::size_t size, void* to) {
  auto& body = *static_cast<std::string*>(to);
  if (body.size() + size > LargestBody) return 0;  // which ends the transfer with an error
  body.append(data, size);
  return size;
}

// Called about once a second and whenever something moves; 1 ends the transfer.
int ShallStop(void* stops, curl_off_t, curl_off_t, curl_off_t, curl_off_t) {
  for (const auto& stop : *static_cast<const std::array<std::stop_token, 2>*>(stops))
    if (stop.stop_requested()) return 1;
  return 0;
}

}  // namespace

CurlWeb::CurlWeb(threads::MainThread& main) : _main(main) {
  static const CURLcode ready = curl_global_init(CURL_GLOBAL_DEFAULT);  // once, before other threads use it
  (void)ready;
}

void CurlWeb::Send(Request request, std::function<void(const Answer&)> answered) {
  _pool.Run([this, request = std::move(request), answered = std::move(answered)] {
    Answer answer = Ask(request);
    _main.Post([answer = std::move(answer), answered, stop = request.Stop, closing = _closing.get_token()] {
      if (answered && !stop.stop_requested() && !closing.stop_requested()) answered(answer);
    });
  });
}

Answer CurlWeb::Ask(const Request& request) {
  const std::unique_ptr<CURL, void (*)(CURL*)> call(curl_easy_init(), curl_easy_cleanup);
  const auto set = [&](CURLoption option, auto value) { curl_easy_setopt(call.get(), option, value); };

  Answer answer;
  char problem[CURL_ERROR_SIZE] = "";
  std::array stops = {request.Stop, _closing.get_token()};
  set(CURLOPT_URL, request.Address.c_str());
  set(CURLOPT_PROTOCOLS_STR, "http,https");
  // A request over https must not be redirected to http, which others can read.
  set(CURLOPT_REDIR_PROTOCOLS_STR, request.Address.starts_with("http://") ? "http,https" : "https");
  set(CURLOPT_FOLLOWLOCATION, request.FollowRedirects ? 1L : 0L);
  set(CURLOPT_MAXREDIRS, MostRedirects);
  // By default curl sends a GET without the body to the new address, and what was posted is lost.
  set(CURLOPT_POSTREDIR, request.PostsAgain ? long{CURL_REDIR_POST_301 | CURL_REDIR_POST_302} : 0L);
  set(CURLOPT_TIMEOUT_MS, static_cast<long>(request.TimeLimit * 1000));
  set(CURLOPT_QUICK_EXIT, 1L);  // a name server that keeps silent must not stretch the limit
  set(CURLOPT_NOSIGNAL, 1L);
  set(CURLOPT_ERRORBUFFER, problem);
  set(CURLOPT_WRITEFUNCTION, Receive);
  set(CURLOPT_WRITEDATA, &answer.Body);
  set(CURLOPT_NOPROGRESS, 0L);
  set(CURLOPT_XFERINFOFUNCTION, ShallStop);
  set(CURLOPT_XFERINFODATA, &stops);

  std::unique_ptr<curl_slist, void (*)(curl_slist*)> headers(nullptr, curl_slist_free_all);
  if (request.Method != Method::GET) {
    headers.reset(curl_slist_append(nullptr, ("Content-Type: " + request.ContentType).c_str()));
    curl_slist_append(headers.get(), "Expect:");  // or a long body waits for a word that few servers say
    set(CURLOPT_HTTPHEADER, headers.get());
    if (request.Method == Method::PUT) set(CURLOPT_CUSTOMREQUEST, "PUT");
    set(CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(request.Body.size()));
    set(CURLOPT_POSTFIELDS, request.Body.c_str());
  }

  if (const CURLcode result = curl_easy_perform(call.get()); result != CURLE_OK)
    return {0, *problem ? problem : curl_easy_strerror(result), {}};
  curl_easy_getinfo(call.get(), CURLINFO_RESPONSE_CODE, &answer.Status);
  if (answer.Status >= 400) answer.Error = "The server answered with status " + std::to_string(answer.Status);
  return answer;
}

std::string EscapeSegment(std::string_view text) {
  if (text.empty()) return {};
  const std::unique_ptr<char, void (*)(void*)> escaped(
      curl_easy_escape(nullptr, text.data(), static_cast<int>(text.size())), curl_free);
  return escaped.get();
}

bool OthersCanRead(std::string_view address) {
  const std::unique_ptr<CURLU, void (*)(CURLU*)> url(curl_url(), curl_url_cleanup);
  if (curl_url_set(url.get(), CURLUPART_URL, std::string(address).c_str(), 0) != CURLUE_OK) return true;
  const auto part = [&](CURLUPart which) {
    char* text = nullptr;
    curl_url_get(url.get(), which, &text, 0);
    const std::unique_ptr<char, void (*)(void*)> owned(text, curl_free);
    return std::string(text ? text : "");
  };
  const std::string scheme = part(CURLUPART_SCHEME), host = part(CURLUPART_HOST);
  const bool isHere = host == "localhost" || host == "127.0.0.1" || host == "[::1]";
  return scheme != "https" && !(scheme == "http" && isHere);
}

}  // namespace engine::web
