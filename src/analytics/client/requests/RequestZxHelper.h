#pragma once

#include <deque>
#include <functional>
#include <mutex>
#include <optional>
#include <stop_token>
#include <string>
#include <vector>

#include "analytics/client/ZxConfigModel.h"
#include "analytics/client/ZxEventModel.h"
#include "analytics/client/requests/ZxUtils.h"
#include "core/storage/ObjectDbDao.h"
#include "engine/threads/ThreadPool.h"
#include "engine/web/Web.h"

namespace analytics::client {

// A request that waits for the server. Only its endpoint is kept: the address may hold a password, and may be
// another one by the time it is sent.
struct RequestEntity {
  std::int64_t Id = 0;
  engine::web::Method RequestType{};
  std::string RequestUrl;   // "balances"
  std::string RequestData;  // JSON
  std::string DeviceId;     // whose request it is, even if the device gets another name meanwhile
  int Refusals = 0;         // how often the server has answered it with an error
};
DESCRIBE(RequestEntity, Id, RequestType, RequestUrl, RequestData, DeviceId, Refusals)

// Brings requests to the server in the order in which they were made. Each is stored first, and forgotten
// once the server has answered, whatever it said. Without an answer it stays, with all that follow, until the
// next attempt, which may be in a later run. Only the start and the end of a session are repeated when the
// server refuses them; the others don't wait for that. Any thread may add requests, and none waits for the
// disk: a game that is killed can lose those of its last milliseconds.
class RequestZxHelper {
 public:
  static constexpr std::string_view SessionBegin = "sessions/begin";
  static constexpr std::string_view SessionEnd = "sessions/end";

  // The tables that the database must have.
  static std::vector<engine::files::Table> Tables();

  RequestZxHelper(const ZxConfigModel& config, std::string ipServiceUrl, ZxUtils& utils,
                  engine::files::Database& database, engine::web::IWeb& web);
  ~RequestZxHelper() { Close(0); }

  // The functions that send throw an Error once this is closed.
  void Send(engine::web::Method type, std::string_view endpoint, std::string json);
  // Events that wait one after the other are sent in one request.
  void Send(const ZxEventModel& event);
  // Sends once, without storing or repeating it: for reports that are useless later.
  void SendOnce(const std::string& address, std::string json,
                std::function<void(const engine::web::Answer&)> answered = {});

  // Tries again, unless an attempt is under way. The session calls it at its start, its end and meanwhile.
  void ProcessQueue();
  // Tries for so many seconds to send what is still waiting. The rest is sent by the next run.
  void Close(double seconds);

  engine::threads::ThreadPool& Pool() { return *_pool; }

 private:
  using Dao = core::ObjectDbDao<RequestEntity>;
  struct Waiting {
    Dao* Table = nullptr;
    RequestEntity Request;
    bool IsStored = false;  // only then it may leave, or its row could outlive the answer
    bool IsPutOff = false;  // until the next attempt
  };

  void Add(Dao& table, RequestEntity request);
  std::vector<Waiting> TakeNew();
  void StoreNew();
  void Store(const std::vector<Waiting>& added);
  void Forget(const std::vector<Waiting>& settled);
  void StartSending();                                          // with the lock held
  bool Joins(const Waiting& first, const Waiting& next) const;  // both events, and of the same device
  std::vector<Waiting> Next();
  void SendAll();
  bool Deliver(const std::vector<Waiting>& together);
  void PutOff(RequestEntity request);
  void TakeUserParams(const std::string& answer);
  std::string LookUpIp();

  const ZxConfigModel _config;
  const std::string _ipServiceUrl;
  ZxUtils& _utils;
  engine::files::Database& _database;
  engine::web::IWeb& _web;
  Dao _requests{_database, "Requests"};
  Dao _viewEvents{_database, "ViewEvents"};
  Dao _nonViewEvents{_database, "NonViewEvents"};

  std::mutex _lock;  // for what follows, down to _isClosed
  std::deque<Waiting> _waiting;
  std::int64_t _lastId = 0;
  bool _isStoring = false;
  bool _isSending = false;
  bool _isServerAway = false;  // then new requests do not try by themselves
  bool _isClosed = false;

  std::stop_source _closing;
  std::optional<engine::threads::ThreadPool> _pool{3};  // last: its threads use the rest
};

}  // namespace analytics::client
