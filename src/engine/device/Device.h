#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace engine::device {

// An address that the program may show to the player: a constant of its own, and encrypted.
class PageAddress {
 public:
  consteval PageAddress(const char* address) : _address(address) {
    if (!_address.starts_with("https://")) throw "only https pages are shown";
  }
  std::string Text() const { return std::string(_address); }

 private:
  std::string_view _address;
};

// What the machine in front of the player can do besides picture and sound.
class IDevice {
 public:
  virtual ~IDevice() = default;
  virtual void Vibrate() = 0;
  virtual void OpenPage(PageAddress page) = 0;  // in the player's own browser
};

class Desktop final : public IDevice {
 public:
  void Vibrate() override {}  // nothing in it can
  void OpenPage(PageAddress page) override;
};

// For tests and runs without a player: only remembers.
class QuietDevice final : public IDevice {
 public:
  void Vibrate() override { ++Vibrations; }
  void OpenPage(PageAddress page) override { Pages.push_back(page.Text()); }

  int Vibrations = 0;
  std::vector<std::string> Pages;
};

}  // namespace engine::device
