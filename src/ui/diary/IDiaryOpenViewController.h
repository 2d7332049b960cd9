#pragma once

namespace ui::diary {

// Opens the diary from outside.
class IDiaryOpenViewController {
 public:
  virtual ~IDiaryOpenViewController() = default;
  virtual void OpenNotes() = 0;  // at the page of the notes
};

}  // namespace ui::diary
