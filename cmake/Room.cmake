# A room is a folder below src/ with a CMakeLists.txt that says what it rests on:
#
#   room(USES engine/base engine/scene LIBRARIES PkgConfig::BULLET)
#
# Its sources become the library engine_physics, tests/engine/physics/*.cpp the program engine_physics_tests, and
# bench/engine/physics/*.cpp the program engine_physics_bench. New files are found by themselves. ctest runs the tests
# of a room as one test, engine_physics. What else a room may say:
#
#   TEST_USES      rooms that only its tests and benches need
#   TEST_SOURCES   other files of tests/ that its tests need
#   LONG_TESTS     test classes that ctest runs as tests of their own, beside the others
#   TEST_PARTS     into how many tests ctest divides the others, to run them side by side

add_custom_target(unit_tests)
# Compiling the tests themselves takes a quarter less time than with -O2. The rooms stay as fast.
set(TEST_OPTIONS $<$<CONFIG:RelWithDebInfo>:-O1>)

add_library(test_main STATIC tests/main.cpp)
target_link_libraries(test_main PUBLIC GTest::gmock)

function(add_test_program name)
  add_executable(${name})
  target_include_directories(${name} PRIVATE ${PROJECT_SOURCE_DIR}/tests)
  target_compile_options(${name} PRIVATE ${TEST_OPTIONS})
  target_link_libraries(${name} PRIVATE test_main)
  add_dependencies(unit_tests ${name})
endfunction()

# A bundled build has one program for the tests of all rooms, which ctest starts with the folder of the room to test.
# Compiled together, the tests take a third of the time, since each header is read less often.
if(CMAKE_UNITY_BUILD)
  add_test_program(all_tests)
  set_target_properties(all_tests PROPERTIES UNITY_BUILD_BATCH_SIZE 12)
endif()

function(room)
  cmake_parse_arguments(ROOM "" "TEST_PARTS" "USES;LIBRARIES;TEST_USES;TEST_SOURCES;LONG_TESTS" ${ARGN})
  file(RELATIVE_PATH folder ${PROJECT_SOURCE_DIR}/src ${CMAKE_CURRENT_SOURCE_DIR})
  string(REPLACE "/" "_" name ${folder})
  list(TRANSFORM ROOM_USES REPLACE "/" "_")
  list(TRANSFORM ROOM_TEST_USES REPLACE "/" "_")

  file(GLOB sources CONFIGURE_DEPENDS ${CMAKE_CURRENT_SOURCE_DIR}/*.cpp)
  # Only sources that ask for it get the definition. ccache has all others from the ordinary build.
  if(WICKERWIND_RELEASE)
    foreach(source ${sources})
      file(STRINGS ${source} asks REGEX "ifn?def WICKERWIND_RELEASE")
      if(asks)
        set_source_files_properties(${source} PROPERTIES COMPILE_DEFINITIONS WICKERWIND_RELEASE)
      endif()
    endforeach()
  endif()
  if(sources)
    add_library(${name} STATIC ${sources})
    target_include_directories(${name} PUBLIC ${PROJECT_SOURCE_DIR}/src)
    target_link_libraries(${name} PUBLIC ${ROOM_USES} PRIVATE ${ROOM_LIBRARIES})
  else()
    add_library(${name} INTERFACE)
    target_include_directories(${name} INTERFACE ${PROJECT_SOURCE_DIR}/src)
    target_link_libraries(${name} INTERFACE ${ROOM_USES} ${ROOM_LIBRARIES})
  endif()

  file(GLOB tests CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/tests/${folder}/*.cpp)
  if(tests)
    if(CMAKE_UNITY_BUILD)
      set(program all_tests)
    else()
      set(program ${name}_tests)
      add_test_program(${program})
    endif()
    list(TRANSFORM ROOM_TEST_SOURCES PREPEND ${PROJECT_SOURCE_DIR}/tests/)
    target_sources(${program} PRIVATE ${tests} ${ROOM_TEST_SOURCES})
    target_link_libraries(${program} PRIVATE ${name} ${ROOM_TEST_USES})

    list(TRANSFORM ROOM_LONG_TESTS APPEND ".*" OUTPUT_VARIABLE long)
    list(JOIN long ":" long)
    if(ROOM_TEST_PARTS)
      foreach(part RANGE 1 ${ROOM_TEST_PARTS})
        math(EXPR index "${part} - 1")
        add_test(NAME ${name}_${part} COMMAND ${program} ${folder} "--gtest_filter=*-${long}"
                 WORKING_DIRECTORY ${PROJECT_SOURCE_DIR})
        set_tests_properties(${name}_${part} PROPERTIES COST 500
                             ENVIRONMENT "GTEST_TOTAL_SHARDS=${ROOM_TEST_PARTS};GTEST_SHARD_INDEX=${index}")
      endforeach()
    else()
      add_test(NAME ${name} COMMAND ${program} ${folder} "--gtest_filter=*-${long}"
               WORKING_DIRECTORY ${PROJECT_SOURCE_DIR})
    endif()
    foreach(test ${ROOM_LONG_TESTS})
      add_test(NAME ${name}_${test} COMMAND ${program} "--gtest_filter=${test}.*"
               WORKING_DIRECTORY ${PROJECT_SOURCE_DIR})
      set_tests_properties(${name}_${test} PROPERTIES COST 1000)  # the first to start
    endforeach()
  endif()

  file(GLOB benches CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/bench/${folder}/*.cpp)
  if(benches)
    add_executable(${name}_bench ${benches})
    target_link_libraries(${name}_bench PRIVATE ${name} ${ROOM_TEST_USES} benchmark::benchmark_main)
  endif()
endfunction()

# Adds every folder of src/ and tools/ that has a CMakeLists.txt.
function(add_all_folders)
  file(GLOB_RECURSE lists CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/src/*/CMakeLists.txt
       ${PROJECT_SOURCE_DIR}/tools/*/CMakeLists.txt)
  foreach(list ${lists})
    get_filename_component(folder ${list} DIRECTORY)
    add_subdirectory(${folder})
  endforeach()
endfunction()
