#pragma once

#include <array>
#include <functional>
#include <optional>
#include <string>

#include "engine/files/DataFolder.h"

namespace persistence {

// The newest save, the one before it, and the one with which the game last started well. The third helps when
// a fault of the game itself is in both others.
//
// While this object lives, all that the program writes waits for the next save and gets on the disk with it.
// Otherwise a record could say that the player has got a thing, and the save that holds the thing would be
// missing, after a crash or on a full disk.
class SaveFiles {
 public:
  SaveFiles(engine::files::DataFolder& folder, engine::files::FileName name)
      : _folder(folder), _names{name, name.With(".old"), name.With(".start")} {
    _folder.BeginGathering();
  }
  ~SaveFiles() { _folder.EndGathering(); }
  SaveFiles(const SaveFiles&) = delete;

  // The text, a JSON object, is made on the thread that writes it.
  void Write(std::function<std::string()> makeText);
  // The newest one that is left. One that has changed since it was written is kept under another name, and
  // the one before it counts.
  std::optional<std::string> Read();
  // What was read last cannot be used: it is kept under another name.
  void SetAside(std::string_view why);
  // The game has started well with what was read last. When something was left out, the next save will lack
  // it, so a copy is kept.
  void Approve(std::string_view leftOut);
  void Remove();

 private:
  engine::files::DataFolder& _folder;
  const std::array<engine::files::FileName, 3> _names;  // in the order in which they are tried
  std::size_t _next = 0;  // to be read: what could not be set aside is not read again
};

}  // namespace persistence
