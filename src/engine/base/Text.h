#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Texts are UTF-8. What counts here is characters, not bytes. Broken bytes become the sign U+FFFD.
namespace engine {

std::u32string ToCharacters(std::string_view text);
std::string FromCharacters(std::u32string_view characters);

std::size_t CountCharacters(std::string_view text);
std::string CutToCharacters(std::string_view text, std::size_t most);

// Letters of every script, by the same rules on every device.
std::string ToUpper(std::string_view text);
std::string ToLower(std::string_view text);

std::string_view Trimmed(std::string_view text);
// "a||b" gives three parts, an empty text one.
std::vector<std::string_view> Split(std::string_view text, char at);

// The usual alphabet, with "=" at the end and without line breaks.
std::string Base64Encode(std::string_view bytes);
std::optional<std::string> Base64Decode(std::string_view text);

}  // namespace engine
