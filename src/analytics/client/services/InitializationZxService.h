/*
 * Sets the server's address and starts the first session. Begin should come before SetDefaults,
 * since the start of a session is itself a request that needs the address.
 */
#pragma once

#include "analytics/client/IZxServices.h"
#include "analytics/client/services/SessionZxService.h"

namespace analytics::client {

class InitializationZxService final : public IInitializationZxService {
 public:
  explicit InitializationZxService(ZxUtils& utils) : _utils(utils) {}

  std::string ServerUrl() const override { return _utils.ServerUrl(); }
  // Throws an ArgumentError for an address that nothing may be sent to.
  void Begin(std::string_view serverUrl) override {
    // Checked before it is set, so a refused address leaves the earlier one in use.
    RequireAddress(serverUrl);
    _utils.SetServerUrl(serverUrl);
  }
  void SetDefaults(const ZxConfigModel& configModel, SessionZxService* sessionZxService) override {
    // The session is touched only when sessions are automatic; then the pointer must not be null.
    if (!configModel.EnableManualSessionHandling) sessionZxService->ExecuteBeginSession();
  }
  std::string GetBaseUrl() const override { return ServerUrl() + "i?"; }

 private:
  ZxUtils& _utils;
};

}  // namespace analytics::client
