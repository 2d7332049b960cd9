/*
 * Fills text patterns and keeps the folder of classes in step with them. Write notes each file it
 * is given and touches the disk only when the text differs; RemoveOthers then deletes what was not
 * noted, so it belongs after the last Write.
 */
#include "Output.h"

#include <fstream>
#include <sstream>
#include <stdexcept>
#include <vector>

namespace components {
namespace {

std::string ReadAll(const std::filesystem::path& file) {
  std::ostringstream text;
  text << std::ifstream(file).rdbuf();
  return text.str();
}

}  // namespace

std::string Fill(std::string_view pattern,
                 std::initializer_list<std::pair<std::string_view, std::string_view>> words) {
  std::string text;
  while (true) {
    // Only the pattern is searched, so an @ inside a filled-in word is left as it is. The signs
    // must come in pairs: "class @Name@;" with Tree for Name gives "class Tree;".
    const std::size_t begin = pattern.find('@');
    text += pattern.substr(0, begin);
    if (begin == pattern.npos) return text;
    const std::size_t end = pattern.find('@', begin + 1);
    const std::string_view name = pattern.substr(begin + 1, end - begin - 1);
    const auto* word = words.begin();
    while (word != words.end() && word->first != name) ++word;
    // A logic_error and not a TableError, because the pattern and its words come from the program,
    // not from a table.
    if (word == words.end()) throw std::logic_error("nothing to fill in for " + std::string(name));
    text += word->second;
    pattern.remove_prefix(end + 1);
  }
}

void Output::Write(const std::string& name, const std::string& text) {
  const std::filesystem::path file = _folder / name;
  // Noted before the comparison, or RemoveOthers would delete the files that stayed the same.
  _written.insert(file);
  if (std::filesystem::exists(file) && ReadAll(file) == text) return;
  std::filesystem::create_directories(file.parent_path());
  std::ofstream stream(file);
  stream << text;
  // The stream buffers, so a full disk may not show before the flush.
  if (!stream.flush()) throw std::runtime_error(file.string() + ": cannot be written");
}

void Output::RemoveOthers() const {
  // Collected first, so that nothing is deleted while the iterator is still walking the folder.
  std::vector<std::filesystem::path> others;
  for (const auto& entry : std::filesystem::recursive_directory_iterator(_folder))
    if (entry.is_regular_file() && !_written.contains(entry.path())) others.push_back(entry.path());
  for (const auto& other : others) std::filesystem::remove(other);
}

}  // namespace components
