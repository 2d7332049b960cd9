# component_classes(TARGET FOLDER) turns the component tables of a folder into typed classes and adds them to a
# target. They are included as "ecs/model/game/Health.h". Whatever stays the same is not written again, so that a
# change compiles only what uses it.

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
    if(kinds MATCHES "[0-9] +listener ")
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
  set(together ${files})
  list(FILTER together EXCLUDE REGEX "EventSystems.cpp$")  # each has its own "events"
  set_source_files_properties(${together} PROPERTIES UNITY_GROUP ${target}_classes)
  target_sources(${target} PRIVATE ${files})
  target_include_directories(${target} PUBLIC ${out})
endfunction()
