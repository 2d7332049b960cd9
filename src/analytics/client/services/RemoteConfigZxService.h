#pragma once

#include "analytics/client/IZxServices.h"
#include "analytics/client/requests/RequestZxHelper.h"

namespace analytics::client {

struct ConfigEntity {
  std::int64_t Id = 0;
  std::string Json;
};
DESCRIBE(ConfigEntity, Id, Json)

// Values that the server wants the game to use. The last ones are kept for a start without a connection.
class RemoteConfigZxService final : public IRemoteConfigZxService {
 public:
  static constexpr std::string_view Table = "Configs";

  RemoteConfigZxService(ZxUtils& utils, engine::files::Database& database, engine::web::IWeb& web)
      : _utils(utils), _database(database), _configurations(database, Table), _web(web) {}
  ~RemoteConfigZxService() override { _gone.request_stop(); }

  const std::optional<SegmentModel>& Configs() const override { return _configs; }
  void InitConfig() override;

 private:
  void Take(const std::string& json);
  void LoadStored();

  ZxUtils& _utils;
  engine::files::Database& _database;
  core::ObjectDbDao<ConfigEntity> _configurations;
  engine::web::IWeb& _web;
  std::stop_source _gone;
  std::optional<SegmentModel> _configs;
};

}  // namespace analytics::client
