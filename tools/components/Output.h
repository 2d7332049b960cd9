#pragma once

#include <filesystem>
#include <initializer_list>
#include <set>
#include <string>
#include <string_view>
#include <utility>

namespace components {

// Puts words in the places that a pattern marks with @Name@.
std::string Fill(std::string_view pattern,
                 std::initializer_list<std::pair<std::string_view, std::string_view>> words);

// The folder that the classes are written to. A file that would stay the same is not touched, so that nothing
// is compiled for it.
class Output {
 public:
  explicit Output(std::filesystem::path folder) : _folder(std::move(folder)) {}
  void Write(const std::string& name, const std::string& text);
  void RemoveOthers() const;  // of components that are no longer in the tables

 private:
  std::filesystem::path _folder;
  std::set<std::filesystem::path> _written;
};

}  // namespace components
