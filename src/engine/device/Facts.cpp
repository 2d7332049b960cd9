#include "engine/device/Facts.h"

#include <ifaddrs.h>
#include <net/if.h>
#include <sys/utsname.h>
#include <unistd.h>
#include <cctype>

#include <algorithm>
#include <cstdint>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <random>
#include <string_view>

#include "engine/base/Text.h"

namespace engine::device {
namespace {

// The rest of the first line that starts with these letters, without blanks, quotes and what stands before
// the value.
std::string Find(const char* file, std::string_view start) {
  std::ifstream stream(file);
  for (std::string line; std::getline(stream, line);)
    if (line.starts_with(start)) {
      const auto value = line.find_first_not_of(" \t:=\"", start.size());
      return value == line.npos ? std::string()
                                : line.substr(value, line.find_last_not_of(" \"") + 1 - value);
    }
  return {};
}

float ReadBattery() {
  std::error_code none;
  for (const auto& supply : std::filesystem::directory_iterator("/sys/class/power_supply", none)) {
    std::ifstream capacity(supply.path() / "capacity");
    if (float percent; capacity >> percent) return percent / 100;
  }
  return -1;
}

bool HasNetwork() {
  ifaddrs* first = nullptr;
  if (::getifaddrs(&first) != 0) return false;
  bool found = false;
  for (const ifaddrs* entry = first; entry; entry = entry->ifa_next)
    found |= entry->ifa_addr &&
             (entry->ifa_addr->sa_family == AF_INET || entry->ifa_addr->sa_family == AF_INET6) &&
             entry->ifa_flags & IFF_RUNNING && !(entry->ifa_flags & IFF_LOOPBACK);
  ::freeifaddrs(first);
  return found;
}

constexpr struct {
  std::string_view Code, Name;
} Languages[] = {{"be", "Belarusian"},
                 {"bg", "Bulgarian"},
                 {"ca", "Catalan"},
                 {"cs", "Czech"},
                 {"da", "Danish"},
                 {"nl", "Dutch"},
                 {"et", "Estonian"},
                 {"fi", "Finnish"},
                 {"fr", "French"},
                 {"de", "German"},
                 {"el", "Greek"},
                 {"it", "Italian"},
                 {"ja", "Japanese"},
                 {"ko", "Korean"},
                 {"lv", "Latvian"},
                 {"nb", "Norwegian"},
                 {"nn", "Norwegian"},
                 {"no", "Norwegian"},
                 {"pl", "Polish"},
                 {"pt", "Portuguese"},
                 {"ru", "Russian"},
                 {"sr", "SerboCroatian"},
                 {"hr", "SerboCroatian"},
                 {"bs", "SerboCroatian"},
                 {"sk", "Slovak"},
                 {"sl", "Slovenian"},
                 {"es", "Spanish"},
                 {"sv", "Swedish"},
                 {"th", "Thai"},
                 {"tr", "Turkish"},
                 {"uk", "Ukrainian"},
                 {"vi", "Vietnamese"},
                 {"zh_TW", "ChineseTraditional"},
                 {"zh_HK", "ChineseTraditional"},
                 {"zh", "ChineseSimplified"}};

}  // namespace

Facts Facts::Read() {
  utsname system{};
  ::uname(&system);
  Facts facts;
  facts.Name = system.nodename;
  facts.Model = Find("/sys/class/dmi/id/product_name", "");
  if (facts.Model.empty()) facts.Model = "Desktop";
  facts.System = Find("/etc/os-release", "PRETTY_NAME") + ", " + system.release;
  facts.Processor = Find("/proc/cpuinfo", "model name");
  if (facts.Processor.empty()) facts.Processor = system.machine;
  facts.MemoryInMegabytes =
      static_cast<int>(std::int64_t{::sysconf(_SC_PHYS_PAGES)} * ::sysconf(_SC_PAGESIZE) >> 20);
  facts.Battery = ReadBattery();
  facts.IsOnline = HasNetwork();
  return facts;
}

std::string SystemLanguage() {
  for (const char* variable : {"LC_ALL", "LC_MESSAGES", "LANG"}) {
    const char* value = std::getenv(variable);
    if (!value || !*value) continue;
    for (const auto& language : Languages)
      if (const std::string_view code = language.Code;
          std::string_view(value).starts_with(code) &&
          !std::isalpha(static_cast<unsigned char>(value[code.size()])))
        return std::string(language.Name);  // "fil_PH" is not "fi"
    break;
  }
  return "English";
}

std::string InstallationId(files::Preferences& preferences) {
  constexpr std::string_view key = "InstallationId";
  if (const auto stored = preferences.Get<std::string>(key); stored && !Trimmed(*stored).empty())
    return *stored;
  std::random_device random;
  std::string id;
  for (int i = 0; i < 32; ++i) id += "0123456789abcdef"[random() % 16];
  preferences.Set(key, id);
  preferences.Save();
  return id;
}

std::string EndOfId(std::string_view id) {
  return "..." + std::string(id.substr(id.size() - std::min<std::size_t>(id.size() / 2, 4)));
}

}  // namespace engine::device
