#pragma once

#include <functional>
#include <string>
#include <utility>

namespace engine::device {

// What only a phone's own system can tell. For versions of the program that run on phones.
class IPhoneBridge {
 public:
  virtual ~IPhoneBridge() = default;
  virtual std::string AndroidId() = 0;
  // The address under which a server can send notifications to this device.
  virtual void GetToken(std::function<void(const std::string& token)> answered) = 0;
};

// A desktop is no phone. The installation's own random id stands in for the phone's.
class NoPhone final : public IPhoneBridge {
 public:
  explicit NoPhone(std::string installationId) : _id(std::move(installationId)) {}

  std::string AndroidId() override { return _id; }
  void GetToken(std::function<void(const std::string&)> answered) override { answered("FakeToken"); }

 private:
  std::string _id;
};

}  // namespace engine::device
