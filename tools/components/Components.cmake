# component_classes(TARGET FOLDER) turns the component tables of a folder into typed classes and adds them to a
# target. They are included as "ecs/model/game/Health.h". Whatever stays the same is not written again, so that a
# change compiles only what uses it.

set(COMPONENTS_FOLDER ${CMAKE_CURRENT_LIST_DIR})

if(NOT TARGET components)
  file(GLOB sources CONFIGURE_DEPENDS ${COMPONENTS_FOLDER}/*.cpp)
  add_executable(components ${sources})

  list(FILTER sources EXCLUDE REGEX "/main.cpp$")
  file(GLOB tests CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/tests/tools/components/*.cpp)
  add_test_program(components_tests)
  target_sources(components_tests PRIVATE ${tests} ${sources})
  target_include_directories(components_tests PRIVATE ${PROJECT_SOURCE_DIR}/tools)
  add_test(NAME components COMMAND components_tests WORKING_DIRECTORY ${PROJECT_SOURCE_DIR})
endif()

# Ninja must know each file beforehand, or it does not see that one has changed while it builds.
function(list_component_classes tables result)
  foreach(table ${tables})
    get_filename_component(context ${table} NAME_WE)
    string(TOLOWER ${context} space)
    file(STRINGS ${table} kinds REGEX "^ *[0-9]+ ")
    if(NOT kinds)
      continue()
    endif()
    set(parts Entity.h Context.h Context.cpp Matcher.h Matcher.cpp ComponentsLookup.h ComponentsLookup.cpp)
    if(kinds MATCHES " listener ")
      list(APPEND parts EventSystems.h EventSystems.cpp)
    endif()
    list(TRANSFORM parts PREPEND ${context})
    list(APPEND files ${parts})
    foreach(kind IN LISTS kinds)
      string(REGEX MATCH "^ *[0-9]+ +(([a-z]+ +)*)([A-Z][A-Za-z0-9]*)" line "${kind}")
      set(sort ${CMAKE_MATCH_1})
      set(header ${CMAKE_MATCH_3}.h)
      if(sort MATCHES "listener")
        continue()
      elseif(sort MATCHES "shared")
        list(APPEND files common/${header})
      endif()
      list(APPEND files ${space}/${header})
    endforeach()
  endforeach()
  list(REMOVE_DUPLICATES files)
  set(${result} ${files} PARENT_SCOPE)
endfunction()

function(component_classes target folder)
  set(out ${CMAKE_CURRENT_BINARY_DIR}/${target}_classes)
  file(GLOB tables CONFIGURE_DEPENDS ${CMAKE_CURRENT_SOURCE_DIR}/${folder}/*.table)
  set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${tables})
  list_component_classes("${tables}" files)
  list(TRANSFORM files PREPEND ${out}/ecs/model/)
  add_custom_command(
    OUTPUT ${files}
    COMMAND components ${CMAKE_CURRENT_SOURCE_DIR}/${folder} ${out}/ecs/model
    DEPENDS components ${tables}
    COMMENT "Writing the component classes of ${target}")
  set(events ${files})
  list(FILTER events INCLUDE REGEX "EventSystems.cpp$")
  set_source_files_properties(${events} PROPERTIES SKIP_UNITY_BUILD_INCLUSION ON)  # each has its own "events"
  target_sources(${target} PRIVATE ${files})
  target_include_directories(${target} PUBLIC ${out})
endfunction()
