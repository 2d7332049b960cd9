#pragma once

#include <vector>

namespace ui {

// Rows that each show one entity.
template <class TView>
class IUiLinkableCollectionPool {
 public:
  virtual ~IUiLinkableCollectionPool() = default;
  virtual const std::vector<TView*>& GetItems() const = 0;  // in the order on screen
  virtual void Resize(int size) = 0;
  virtual void UnlinkAll() = 0;  // the rows stay, empty
};

}  // namespace ui
