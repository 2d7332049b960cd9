#pragma once

#include <cstdint>
#include <memory>
#include <vector>

namespace engine::entities {

// A table from small whole numbers to T. Its pages are made where something is written, so that few entries
// far apart stay cheap.
template <class T>
class PagedTable {
 public:
  static constexpr std::uint32_t PageSize = 256;

  // An entry that was never written is T{}.
  T Get(std::uint32_t number) const {
    const std::uint32_t page = number / PageSize;
    return page < _pages.size() && _pages[page] ? _pages[page][number % PageSize] : T{};
  }
  T& At(std::uint32_t number) {
    const std::uint32_t page = number / PageSize;
    if (page >= _pages.size()) [[unlikely]]
      _pages.resize(page + 1);
    if (!_pages[page]) [[unlikely]]
      _pages[page] = std::make_unique<T[]>(PageSize);
    return _pages[page][number % PageSize];
  }
  // Only for an entry that was written.
  T& operator[](std::uint32_t number) const { return _pages[number / PageSize][number % PageSize]; }

 private:
  std::vector<std::unique_ptr<T[]>> _pages;
};

}  // namespace engine::entities
