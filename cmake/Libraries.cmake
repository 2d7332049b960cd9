# Everything comes from Debian's packages; ./play and ./test install them.

find_package(SDL2 REQUIRED)
find_package(X11 REQUIRED)
find_package(Freetype REQUIRED)
find_package(PNG REQUIRED)
find_package(glm REQUIRED)
find_package(nlohmann_json 3.11 REQUIRED)
find_package(SQLite3 REQUIRED)
find_package(ZLIB REQUIRED)
find_package(CURL REQUIRED)
find_package(OpenAL REQUIRED)
find_package(spdlog REQUIRED)
find_package(Threads REQUIRED)
find_package(GTest REQUIRED)
find_package(benchmark REQUIRED)

find_package(PkgConfig REQUIRED)
pkg_check_modules(EPOXY REQUIRED IMPORTED_TARGET epoxy)
pkg_check_modules(SNDFILE REQUIRED IMPORTED_TARGET sndfile)
pkg_check_modules(BULLET REQUIRED IMPORTED_TARGET bullet)  # its own CMake file gives a relative path

find_path(RECAST_INCLUDE Recast.h PATH_SUFFIXES recastnavigation REQUIRED)
add_library(recast INTERFACE IMPORTED GLOBAL)
target_include_directories(recast INTERFACE ${RECAST_INCLUDE})
foreach(part DetourCrowd Detour Recast)
  find_library(RECAST_${part} ${part} REQUIRED)
  target_link_libraries(recast INTERFACE ${RECAST_${part}})
endforeach()

# What the game links; tests and benches add GTest and benchmark.
set(LIBRARIES SDL2::SDL2 X11::X11 PkgConfig::EPOXY glm::glm PNG::PNG Freetype::Freetype PkgConfig::BULLET recast OpenAL::OpenAL
    PkgConfig::SNDFILE nlohmann_json::nlohmann_json SQLite::SQLite3 ZLIB::ZLIB CURL::libcurl spdlog::spdlog
    Threads::Threads)

# What nearly every source includes: compiled once for all of them.
set(STANDARD_HEADERS <algorithm> <array> <functional> <map> <memory> <optional> <span> <stdexcept> <string>
    <string_view> <tuple> <unordered_map> <utility> <variant> <vector>)
# Those of the engine that all other folders include. They seldom change, since a change compiles everything.
set(ENGINE_HEADERS <engine/compose/Container.h> <engine/compose/SignalBus.h> <engine/describe/Describe.h>
    <engine/entities/Context.h> <engine/entities/ReactiveSystem.h> <engine/scene/Object.h>)
