/*
 * Command line tool that reads one interface header and writes three files into the folder
 * "proxies": the proxy's header, its source and a make rule. Wrong usage ends with 2, a failure
 * with 1 and its message.
 */
#include <fstream>
#include <iostream>

#include "WriteProxy.h"

// The folder's time stamps stay when nothing has changed, so that nothing is compiled again.
static void Save(const std::filesystem::path& path, const std::string& text) {
  std::ifstream old(path);
  if (old && std::string(std::istreambuf_iterator(old), {}) == text) return;
  std::filesystem::create_directories(path.parent_path());
  std::ofstream file(path);
  file << text;
  // Flushing here brings out a failed write while it can still be reported; the stream's
  // destructor would keep silent.
  if (!file.flush()) throw proxies::InterfaceError(path.string() + ": cannot be written");
}

int main(int count, char** words) try {
  if (count < 4) {
    std::cerr << "usage: proxies FOLDER_OF_SOURCES INTERFACE_HEADER FOLDER_FOR_PROXY [INCLUDE...]\n";
    return 2;
  }
  const std::filesystem::path sources = words[1];
  const proxies::Interface service = proxies::ReadInterface(sources, words[2]);
  const proxies::ProxyFiles files = WriteProxy(service, {words + 4, words + count});
  const std::filesystem::path folder = std::filesystem::path(words[3]) / "proxies";
  Save(folder / (files.Name + ".h"), files.Header);
  Save(folder / (files.Name + ".cpp"), files.Source);
  std::string rule = (folder / (files.Name + ".h")).string() + ':';
  // Headers of extended interfaces are listed too, so a change in one of them also makes the proxy
  // out of date.
  for (const std::string& header : service.Headers) rule += ' ' + (sources / header).string();
  Save(folder / (files.Name + ".d"), rule + '\n');
  return 0;
} catch (const std::exception& error) {
  std::cerr << error.what() << "\n";
  return 1;
}
