#include "persistence/state/SaveSeal.h"

#include "core/storage/GZipUtils.h"
#include "engine/base/NumberText.h"

namespace persistence {
namespace {

constexpr std::string_view AnySeal = R"(,"Check":"0000000000"})";
constexpr std::string_view AnySum = R"("0000000000"})";

std::string SealFor(std::string_view content) {
  return R"(,"Check":")" + engine::ToText(core::gzip::Checksum(content), "0000000000") + "\"}";
}

// Looks only at the quotes. So a changed letter between them is noticed as well, and without one of the
// quotes the save can't be read anyway.
bool HasSeal(std::string_view save) {
  return save.size() > AnySeal.size() && save.ends_with("\"}") && save[save.size() - AnySum.size()] == '"';
}

}  // namespace

std::string Sealed(std::string object) {
  object.pop_back();
  return object + SealFor(object);
}

bool IsUnchanged(std::string_view save) {
  return !HasSeal(save) || save.ends_with(SealFor(save.substr(0, save.size() - AnySeal.size())));
}

}  // namespace persistence
