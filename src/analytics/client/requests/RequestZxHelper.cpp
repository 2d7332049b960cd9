/*
 * Queues requests for the analytics server, keeps them in database tables, and sends them by
 * rising id. Add appends to _waiting and has the pool run StoreNew; once stored, entries are taken
 * in batches by Next and posted by Deliver, which removes them when they are settled. _lock guards
 * the queue and the flags and is not held during database or network work. _isStoring and
 * _isSending keep a second storing or sending run from starting beside the first. When no answer
 * comes, sending rests until ProcessQueue.
 */
#include "analytics/client/requests/RequestZxHelper.h"

#include <arpa/inet.h>

#include <algorithm>
#include <iterator>
#include <utility>

#include "engine/base/Guard.h"
#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "engine/base/Text.h"
#include "engine/describe/Json.h"

namespace analytics::client {

using engine::describe::Wire;
using engine::web::Answer;
using engine::web::Method;

namespace {

constexpr int MostRefusals = 10;  // of the start or the end of a session

}  // namespace

std::vector<engine::files::Table> RequestZxHelper::Tables() {
  std::vector<engine::files::Table> tables;
  for (const char* name : {"Requests", "ViewEvents", "NonViewEvents"})
    tables.push_back(core::TableOf<RequestEntity>(name));
  return tables;
}

RequestZxHelper::RequestZxHelper(const ZxConfigModel& config, std::string ipServiceUrl, ZxUtils& utils,
                                 engine::files::Database& database, engine::web::IWeb& web)
    : _config(config), _ipServiceUrl(std::move(ipServiceUrl)), _utils(utils), _database(database), _web(web) {
  for (Dao* table : {&_requests, &_viewEvents, &_nonViewEvents})
    for (RequestEntity& request : table->LoadAll()) {
      try {
        // Parsed only as a test, with the result thrown away: the stored text itself is what goes
        // out.
        engine::describe::ParseJson(request.RequestData);
        _waiting.push_back({table, std::move(request), true});
      } catch (const engine::describe::JsonError&) {
        engine::LogError("A stored request cannot be read and is deleted");  // it would spoil those beside it
        table->Remove(request.Id);
      }
    }
  // All tables share one sequence of ids.
  std::ranges::sort(_waiting, {}, [](const Waiting& one) { return one.Request.Id; });
  // New ids go on from the highest stored one, so the queue stays sorted by id, as Store and
  // Deliver need it.
  if (!_waiting.empty()) _lastId = _waiting.back().Request.Id;
}

void RequestZxHelper::Send(Method type, std::string_view endpoint, std::string json) {
  Add(_requests, {0, type, std::string(endpoint), std::move(json)});
}

void RequestZxHelper::Send(const ZxEventModel& event) {
  Add(event.IsView() ? _viewEvents : _nonViewEvents, {0, Method::POST, "events", ToJson(event, Wire)});
}

void RequestZxHelper::Add(Dao& table, RequestEntity request) {
  const std::lock_guard lock(_lock);
  if (_isClosed) throw engine::Error("The analytics client has ended");
  // Numbered under the same lock that appends, so ids rise along the queue even when several
  // threads add.
  request.Id = ++_lastId;
  request.DeviceId = _utils.DeviceId().value_or("");
  _waiting.push_back({&table, std::move(request)});
  // Only the call that finds the flag down starts a run. Others leave their request to the next
  // TakeNew of the run under way.
  if (!std::exchange(_isStoring, true)) _pool->Run([this] { StoreNew(); });
}

std::vector<RequestZxHelper::Waiting> RequestZxHelper::TakeNew() {
  const std::lock_guard lock(_lock);
  std::vector<Waiting> added;
  std::ranges::copy_if(_waiting, std::back_inserter(added), [](const Waiting& one) { return !one.IsStored; });
  // Lowered under the same lock that found nothing new, so a request added just before is in the
  // list and one added just after starts a run of its own.
  _isStoring = !added.empty();
  return added;
}

void RequestZxHelper::StoreNew() {
  for (auto added = TakeNew(); !added.empty(); added = TakeNew()) {
    Store(added);
    const std::lock_guard lock(_lock);
    StartSending();
  }
}

void RequestZxHelper::Store(const std::vector<Waiting>& added) {
  // A refused row throws out of the block and is logged here. The requests stay in memory and can
  // still be sent.
  try {
    _database.Together([&] {
      for (const Waiting& one : added)
        if (!one.Table->Save(one.Request)) throw engine::Error("the row was refused");
    });
  } catch (const engine::Error& error) {
    engine::LogError(std::string("What waits for the analytics server is lost if the game ends now: ") +
                     error.what());
  }

  std::vector<Waiting> dropped;
  {
    const std::lock_guard lock(_lock);
    // The queue is sorted, so the last id of this round covers all of it. Entries are marked even
    // when saving failed, because Next stops at one that is not stored and would hold up those
    // behind it.
    for (Waiting& one : _waiting) one.IsStored |= one.Request.Id <= added.back().Request.Id;
    // The oldest go first: with a limit of 3 and ids 4 to 8 waiting, 4 and 5 are dropped. A limit
    // of 0 or less counts as 1.
    while (_waiting.size() > static_cast<std::size_t>(std::max(_config.StoredRequestLimit, 1))) {
      dropped.push_back(std::move(_waiting.front()));
      _waiting.pop_front();
    }
  }
  Forget(dropped);
}

// Removes the rows only; callers take the entries out of _waiting themselves.
void RequestZxHelper::Forget(const std::vector<Waiting>& settled) {
  engine::RunGuarded("The store of requests", [&] {
    _database.Together([&] {
      for (const Waiting& one : settled) one.Table->Remove(one.Request.Id);
    });
  });
}

// Goes past the queue and the tables: nothing is stored or repeated here, and the outcome reaches
// only the callback.
void RequestZxHelper::SendOnce(const std::string& address, std::string json,
                               std::function<void(const Answer&)> answered) {
  _web.Send({address, Method::POST, std::move(json), "application/json"}, std::move(answered));
}

// Gives everything another chance: lifts the rest after a missing answer and lets requests that
// were put off go again from their old place.
void RequestZxHelper::ProcessQueue() {
  const std::lock_guard lock(_lock);
  _isServerAway = false;
  for (Waiting& one : _waiting) one.IsPutOff = false;
  StartSending();
}

// The caller must hold _lock, as the flags are read and set here. Once closed it returns before it
// touches _pool, which Close resets.
void RequestZxHelper::StartSending() {
  if (_isClosed || _isSending || _isServerAway || _waiting.empty()) return;
  _isSending = true;
  _pool->Run([this] { SendAll(); });
}

// Ends with nothing left to send, or without an answer.
void RequestZxHelper::SendAll() {
  for (auto together = Next(); !together.empty(); together = Next()) {
    if (Deliver(together)) continue;
    const std::lock_guard lock(_lock);
    // The unanswered entries stay in the queue. _isServerAway keeps newly stored requests from
    // starting another run at once. On the other way out, Next has lowered _isSending already.
    _isSending = false;
    _isServerAway = true;
    return;
  }
}

// Events of one table and one device may share a post, since the address is built from the first
// one's device. Entries of _requests go alone, each with its own method and endpoint.
bool RequestZxHelper::Joins(const Waiting& first, const Waiting& next) const {
  return next.Table != &_requests && next.Table == first.Table &&
         next.Request.DeviceId == first.Request.DeviceId;
}

std::vector<RequestZxHelper::Waiting> RequestZxHelper::Next() {
  const std::lock_guard lock(_lock);
  std::vector<Waiting> together;
  for (const Waiting& one : _waiting) {
    // Entries that were put off are passed over only in search of the first. From there the batch
    // is an unbroken run: events 5 and 6 that join, followed by a 7 that does not, give 5 and 6.
    if (together.empty() && one.IsPutOff) continue;
    if (!one.IsStored || (!together.empty() && !Joins(together.front(), one))) break;
    together.push_back(one);
  }
  _isSending = !together.empty();
  return together;
}

// Whether there was an answer.
bool RequestZxHelper::Deliver(const std::vector<Waiting>& together) {
  const Dao* table = together.front().Table;
  const RequestEntity& first = together.front().Request;
  std::string body = first.RequestData;
  // Events go out as a JSON array even when there is just one, while an entry of _requests is sent
  // as it is.
  if (table != &_requests) {
    for (std::size_t i = 1; i < together.size(); ++i) body += ',' + together[i].Request.RequestData;
    body = '[' + body + ']';
  }
  // The start of a session carries the player's IP address as the last part of its path, looked up
  // anew for each attempt.
  const bool begins = first.RequestUrl == SessionBegin;
  const std::string endpoint = begins ? first.RequestUrl + '/' + LookUpIp() : first.RequestUrl;
  engine::LogDetail("PostAsync: " + first.RequestUrl);
  const Answer answer = _web.Ask({.Address = _utils.AddressOf(endpoint, first.DeviceId),
                                  .Method = first.RequestType,
                                  .Body = std::move(body),
                                  .ContentType = "application/json",
                                  .Stop = _closing.get_token()});
  engine::LogDetail("Response, isNetworkError: " + engine::ToText(answer.IsNetworkError()));
  if (answer.IsNetworkError()) return false;
  const bool isRepeated = begins || first.RequestUrl == SessionEnd;
  // Only the start and the end of a session are repeated after a refusal; other requests are
  // settled by whatever answer comes. Nine refusals put the request off, and the tenth has it
  // removed. True lets SendAll go on with the entries behind it.
  if (isRepeated && !answer.IsSuccess() && first.Refusals + 1 < MostRefusals) {
    PutOff(first);
    return true;
  }

  Forget(together);
  {
    const std::lock_guard lock(_lock);
    // Matched by id, because Store may have dropped some of them during the post. Next takes
    // neighbours only, so no other entry lies in this range.
    std::erase_if(_waiting, [&](const Waiting& one) {
      return one.Request.Id >= first.Id && one.Request.Id <= together.back().Request.Id;
    });
  }
  if (begins && answer.IsSuccess() && !answer.Body.empty()) TakeUserParams(answer.Body);
  return true;
}

void RequestZxHelper::PutOff(RequestEntity request) {
  ++request.Refusals;
  // Written before the lock is taken, so the database does not hold up threads that add requests.
  engine::RunGuarded("The store of requests", [&] { _requests.Update(request); });
  const std::lock_guard lock(_lock);
  const auto one =
      std::ranges::find(_waiting, request.Id, [](const Waiting& each) { return each.Request.Id; });
  // Being put off makes Next skip the entry, so later ones overtake it until ProcessQueue.
  if (one != _waiting.end()) *one = {&_requests, std::move(request), true, true};  // else it was dropped
}

// An answer that cannot be read leaves the user parameters as they were. The request is settled by
// then and is not repeated.
void RequestZxHelper::TakeUserParams(const std::string& answer) {
  try {
    _utils.SetUserParams(engine::describe::FromJson<UserParams>(answer));
  } catch (const engine::describe::JsonError&) {
    engine::LogDetail("The answer to the start of a session makes no sense");
  }
}

// The address that the internet sees the player under, ready for a path; "-" when it is not known.
std::string RequestZxHelper::LookUpIp() {
  if (_ipServiceUrl.empty()) return "-";
  constexpr float timeLimit = 3;  // seconds; all other requests wait meanwhile
  const Answer answer =
      _web.Ask({.Address = _ipServiceUrl, .TimeLimit = timeLimit, .Stop = _closing.get_token()});
  // Trimmed because inet_pton refuses text with a line break or space around the address.
  const std::string ip(engine::Trimmed(answer.Body));
  // Has room for the larger of the two forms, as inet_pton writes 4 bytes for IPv4 and 16 for
  // IPv6. Only the verdict is used.
  unsigned char parsed[sizeof(in6_addr)];
  const bool isIp =
      ::inet_pton(AF_INET, ip.c_str(), parsed) == 1 || ::inet_pton(AF_INET6, ip.c_str(), parsed) == 1;
  return answer.IsSuccess() && isIp ? engine::web::EscapeSegment(ip) : "-";
}

// The order matters. With time allowed, the queue gets a last try while the pool still works. Then
// _isClosed bars new requests, the stop is requested for a web call still under way, and the pool
// goes. Only after that does this thread store the rest, with no pool thread beside it. A second
// call finds no pool and returns.
void RequestZxHelper::Close(double seconds) {
  if (!_pool) return;
  if (seconds > 0) ProcessQueue();
  _pool->Finish(seconds);
  {
    const std::lock_guard lock(_lock);
    _isClosed = true;
  }
  _closing.request_stop();
  _pool.reset();
  StoreNew();  // what no thread has come to
}

}  // namespace analytics::client
