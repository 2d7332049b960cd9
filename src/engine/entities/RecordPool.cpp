/*
 * Adds chunks of places to the free list that Take draws from. Earlier chunks stay where they are,
 * so records keep their addresses.
 */
#include "engine/entities/RecordPool.h"

#include <algorithm>

#ifdef __SANITIZE_ADDRESS__
#include <sanitizer/asan_interface.h>
#endif

namespace engine::entities {

// Most kinds have few records, some have thousands.
void RecordPool::Grow(const RecordType& type) {
  static_assert(sizeof(FreePlace) == sizeof(std::uint64_t));
  _type = &type;
  _placeWords = std::max<std::size_t>((type.Size + 7) / 8, 1);
  // Adds 8, 8, 16, 32 and so on, doubling the pool until the step reaches 512.
  const std::size_t added = std::clamp<std::size_t>(_count, 8, 512);
  std::uint64_t* chunk =
      _chunks.emplace_back(std::make_unique_for_overwrite<std::uint64_t[]>(added * _placeWords)).get();
  // Goes backwards, so the chunk's first place ends up at the head of the list.
  for (std::size_t i = added; i-- > 0;) {
    _free = new (chunk + i * _placeWords) FreePlace{_free};
    Lock(_free);
  }
  _count += added;
}

#ifdef __SANITIZE_ADDRESS__
void RecordPool::Lock(void* place) {
  __asan_poison_memory_region(place, _placeWords * 8);
}
void RecordPool::Unlock(void* place) {
  __asan_unpoison_memory_region(place, _placeWords * 8);
}
#endif

}  // namespace engine::entities
