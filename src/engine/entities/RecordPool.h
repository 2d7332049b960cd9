#pragma once

#include <cstdint>
#include <memory>
#include <vector>

#include "engine/entities/RecordType.h"

namespace engine::entities {

// Memory for the component records of one kind. The place given back last is the first to be taken again.
// Reading a record that is gone gives rubbish, or is stopped by the address sanitizer.
class RecordPool {
 public:
  void* Take(const RecordType& type, void* moveFrom) {
    if (!_free) [[unlikely]]
      Grow(type);
    FreePlace* place = _free;
    Unlock(place);
    _free = place->Next;
    type.Move(place, moveFrom);
    return place;
  }
  void Give(void* record) {
    if (_type->Destroy) _type->Destroy(record);
    for (std::size_t i = 1; i < _placeWords; ++i) static_cast<std::uint64_t*>(record)[i] = 0xDDDDDDDDDDDDDDDD;
    _free = new (record) FreePlace{_free};
    Lock(record);
  }
  const RecordType& Type() const { return *_type; }  // once there has been a record

 private:
  struct FreePlace {
    FreePlace* Next;
  };
  void Grow(const RecordType& type);

#ifdef __SANITIZE_ADDRESS__
  void Lock(void* place);
  void Unlock(void* place);
#else
  void Lock(void*) {}
  void Unlock(void*) {}
#endif

  const RecordType* _type = nullptr;  // known from the first record on
  FreePlace* _free = nullptr;
  std::size_t _placeWords = 0;
  std::size_t _count = 0;
  std::vector<std::unique_ptr<std::uint64_t[]>> _chunks;
};

}  // namespace engine::entities
