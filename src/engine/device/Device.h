#pragma once

#include <string>
#include <vector>

namespace engine::device {

// An address that the program may show to the player. It is encrypted, and has only signs that addresses
// have.
class PageAddress {
 public:
  explicit PageAddress(std::string address);  // throws an ArgumentError for anything else
  const std::string& Text() const { return _address; }

 private:
  std::string _address;
};

// What the machine in front of the player can do besides picture and sound.
class IDevice {
 public:
  virtual ~IDevice() = default;
  virtual void Vibrate() = 0;
  virtual void OpenPage(const PageAddress& page) = 0;  // in the player's own browser
};

class Desktop final : public IDevice {
 public:
  void Vibrate() override {}  // nothing in it can
  void OpenPage(const PageAddress& page) override;
};

// For tests and runs without a player: only remembers.
class QuietDevice final : public IDevice {
 public:
  void Vibrate() override { ++Vibrations; }
  void OpenPage(const PageAddress& page) override { Pages.push_back(page.Text()); }

  int Vibrations = 0;
  std::vector<std::string> Pages;
};

}  // namespace engine::device
