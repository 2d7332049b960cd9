#pragma once

#include <string>
#include <string_view>

namespace engine::files {

// Names a file in the data folder. Names are constants, checked while compiling: nothing that a save,
// a setting or a server says can become a path.
class FileName {
 public:
  consteval FileName(const char* name) : _name(name) {
    if (_name.starts_with('/')) _name.remove_prefix(1);
    if (_name.empty() || _name.starts_with("..") || _name.find('/') != _name.npos)
      throw "a file name is one plain name, without folders";
  }

  // "gameState" with ".old" names the copy beside it.
  constexpr FileName With(FileName ending) const {
    FileName name = *this;
    name._ending = ending._name;
    return name;
  }
  std::string Text() const { return std::string(_name).append(_ending); }
  bool operator==(const FileName& other) const { return Text() == other.Text(); }

 private:
  std::string_view _name;
  std::string_view _ending;
};

}  // namespace engine::files
