#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace engine::files {

// The standard alphabet, filled up with "=", on one line.
std::string EncodeBase64(std::string_view bytes);
// Empty for a text that is no Base64. Line breaks and blanks, which an editor may have added, are skipped.
std::optional<std::string> DecodeBase64(std::string_view text);

}  // namespace engine::files
