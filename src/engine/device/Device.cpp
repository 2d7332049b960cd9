#include "engine/device/Device.h"

#include <spawn.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <string_view>
#include <system_error>
#include <thread>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace engine::device {

PageAddress::PageAddress(std::string address) : _address(std::move(address)) {
  const auto isForeign = [](char sign) {
    return sign <= ' ' || sign > '~' || std::string_view("\"<>\\^`{|}").find(sign) != std::string_view::npos;
  };
  if (!_address.starts_with("https://") || std::ranges::any_of(_address, isForeign))
    throw ArgumentError("The address of a page must begin with https:// and have no spaces");
}

void Desktop::OpenPage(const PageAddress& page) {
  // No shell reads the address, and in a session of its own the browser lives on without us.
  std::string program = "xdg-open", address = page.Text();
  char* command[] = {program.data(), address.data(), nullptr};
  posix_spawnattr_t attributes;
  ::posix_spawnattr_init(&attributes);
  ::posix_spawnattr_setflags(&attributes, POSIX_SPAWN_SETSID);
  pid_t child;
  const int result = ::posix_spawnp(&child, command[0], nullptr, &attributes, command, environ);
  ::posix_spawnattr_destroy(&attributes);
  if (result != 0) {
    LogWarning("Cannot open " + address + ": " + std::generic_category().message(result));
    return;
  }
  std::thread([child] { ::waitpid(child, nullptr, 0); }).detach();  // it may stay as long as the browser
}

}  // namespace engine::device
